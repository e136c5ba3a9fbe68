layout(location = 0) in vec3 position;
layout(location = 1) in vec2 texturePlace;
layout(location = 2) in vec4 paint;
#include
uniform mat4 viewProjection;
out vec3 world;
out vec2 uv;
out vec4 tint;

void main()
{
    world = position;
    uv = texturePlace;
    tint = vec4(linear(paint.rgb), paint.a);
    gl_Position = viewProjection * vec4(position, 1);
}
