// One of many flat rectangles, each described by four four-part numbers: see QuadBuffer.cs.
uniform samplerBuffer quads;

vec4 quad(int part) { return texelFetch(quads, (gl_VertexID & ~3) + part); }

vec2 quadCorner() { return vec2(gl_VertexID & 1, gl_VertexID >> 1 & 1) * 2.0 - 1.0; }
