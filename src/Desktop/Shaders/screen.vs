// One triangle that covers the whole picture; it needs no vertices of its own.
uniform float depth;
out vec2 uv;

void main()
{
    uv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.;
    gl_Position = vec4(uv * 2. - 1., depth, 1);
}
