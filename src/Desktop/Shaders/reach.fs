out vec4 result;

// How far the view got.
void main() { result = vec4(gl_FragCoord.z, 0, 0, 1); }
