#!/usr/bin/env bash
# Builds everything into build/. CMAKE_BUILD_PARALLEL_LEVEL=2 keeps it to two cores.
set -euo pipefail
cd "$(dirname "$0")"
./setup
cmake -S . -B build -G Ninja >/dev/null
cmake --build build
