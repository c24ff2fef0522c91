#!/usr/bin/env bash
# Builds everything into build/.
set -euo pipefail
cd "$(dirname "$0")"
./setup
cmake -S . -B build -G Ninja >/dev/null
ninja -C build
