/*
 * Provides the plane geometry of the stage as plain values, with y growing downwards. A Placement
 * keeps the parts that code changes singly and turns into a Matrix when maps have to be combined.
 * Matrices carry points and rectangles from a clip towards the stage, and their inverse carries a
 * point back into the clip's own units.
 */
#pragma once

#include <algorithm>
#include <cmath>

namespace quellmoor::stage {

struct Point {
    double x = 0;
    double y = 0;

    friend Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
    friend Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
    friend bool operator==(Point a, Point b) { return a.x == b.x && a.y == b.y; }
};

/// An upright rectangle; empty until something is joined to it.
struct Rect {
    double x = 0;
    double y = 0;
    double width = 0;
    double height = 0;

    friend bool operator==(const Rect&, const Rect&) = default;
    bool empty() const { return width <= 0 || height <= 0; }
    Point centre() const { return {x + width / 2, y + height / 2}; }
    // The left and top edges belong to the rectangle, the right and bottom ones don't, so two that
    // adjoin never both claim a point: 0 to 10 contains 0 but not 10.
    bool contains(Point p) const {
        return p.x >= x && p.y >= y && p.x < x + width && p.y < y + height;
    }
    // Touching edges are no overlap, and an empty rectangle overlaps nothing.
    bool overlaps(const Rect& other) const {
        return !empty() && !other.empty() && x < other.x + other.width && other.x < x + width &&
               y < other.y + other.height && other.y < y + height;
    }
    Rect joined(const Rect& other) const {
        // An empty rectangle must not take part with its position, or a fresh one at 0, 0 would
        // stretch each union to the origin.
        if (empty()) return other;
        if (other.empty()) return *this;
        const double left = std::min(x, other.x), top = std::min(y, other.y);
        return {left, top, std::max(x + width, other.x + other.width) - left,
                std::max(y + height, other.y + other.height) - top};
    }
    Rect common(const Rect& other) const {
        const double left = std::max(x, other.x), top = std::max(y, other.y);
        // Rectangles that lie apart would give a negative size; 0 to 10 and 20 to 30 give 10 - 20,
        // which becomes a width of 0 and so counts as empty.
        return {left, top, std::max(0.0, std::min(x + width, other.x + other.width) - left),
                std::max(0.0, std::min(y + height, other.y + other.height) - top)};
    }
    Rect grown(double horizontal, double vertical) const {
        return {x - horizontal, y - vertical, width + 2 * horizontal, height + 2 * vertical};
    }
};

/// An affine map, laid out as in SVG: x' = a x + c y + e, y' = b x + d y + f.
struct Matrix {
    double a = 1, b = 0, c = 0, d = 1, e = 0, f = 0;

    friend bool operator==(const Matrix&, const Matrix&) = default;
    static Matrix translation(double x, double y) { return {1, 0, 0, 1, x, y}; }
    static Matrix scaling(double x, double y) { return {x, 0, 0, y, 0, 0}; }
    static Matrix turn(double degrees) {
        const double r = degrees * M_PI / 180;
        return {std::cos(r), std::sin(r), -std::sin(r), std::cos(r), 0, 0};
    }

    /// `*this` after `inner`: the inner map is applied first.
    Matrix operator*(const Matrix& inner) const {
        return {a * inner.a + c * inner.b,     b * inner.a + d * inner.b,
                a * inner.c + c * inner.d,     b * inner.c + d * inner.d,
                a * inner.e + c * inner.f + e, b * inner.e + d * inner.f + f};
    }
    Point operator*(Point p) const { return {a * p.x + c * p.y + e, b * p.x + d * p.y + f}; }
    // The result is the upright box around the four mapped corners, so turning makes it larger: a
    // square of side 10 turned by 45 degrees gives a side of about 14.1.
    Rect operator*(const Rect& r) const {
        if (r.empty()) return {};
        const Point p[] = {*this * Point{r.x, r.y}, *this * Point{r.x + r.width, r.y},
                           *this * Point{r.x, r.y + r.height},
                           *this * Point{r.x + r.width, r.y + r.height}};
        const auto [left, right] = std::minmax({p[0].x, p[1].x, p[2].x, p[3].x});
        const auto [top, bottom] = std::minmax({p[0].y, p[1].y, p[2].y, p[3].y});
        return {left, top, right - left, bottom - top};
    }
    double determinant() const { return a * d - b * c; }
    /// A map that flattens everything has no way back; it answers far outside of any picture.
    Matrix inverse() const {
        const double t = determinant();
        if (std::abs(t) < 1e-12) return {0, 0, 0, 0, -1e9, -1e9};
        // The last two entries undo the shift. Doubling with e = 10 has t = 4 and gives a = 0.5
        // and e = -2 * 10 / 4 = -5, so 10 goes back to 0.
        return {d / t, -b / t, -c / t, a / t, (c * f - d * e) / t, (b * e - a * f) / t};
    }
    double scaleX() const { return std::hypot(a, b); }
    double scaleY() const { return std::hypot(c, d); }
};

/// Where a clip stands in its parent: what code and tweens may change one by one.
struct Placement {
    double x = 0;
    double y = 0;
    double scaleX = 1;
    double scaleY = 1;
    double rotation = 0; // degrees, clockwise

    Matrix matrix() const {
        // Read from the right: scale first, then turn, then shift. The turn therefore doesn't skew
        // an unevenly scaled clip, and x and y stay in the parent's units.
        return Matrix::translation(x, y) * Matrix::turn(rotation) * Matrix::scaling(scaleX, scaleY);
    }
    static Placement of(const Matrix& m) {
        // A length has no sign, so mirroring ends up in scaleY through the determinant. A scaleX
        // of -1 comes back as scaleX 1, scaleY -1 and a turn of 180 degrees, which is the same
        // map. Skew has no place here and is lost.
        const double scaleX = m.scaleX();
        return {m.e, m.f, scaleX, scaleX > 0 ? m.determinant() / scaleX : 0,
                std::atan2(m.b, m.a) * 180 / M_PI};
    }
};

} // namespace quellmoor::stage
