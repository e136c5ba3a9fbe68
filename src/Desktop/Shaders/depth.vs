layout(location = 0) in vec3 position;
layout(location = 5) in vec4 placeX;
layout(location = 6) in vec4 placeY;
layout(location = 7) in vec4 placeZ;
uniform mat4 viewProjection;
#ifdef SKINNED
layout(location = 9) in vec4 bones;
layout(location = 10) in vec4 weights;
uniform mat4 pose[80];
#endif

void main()
{
    vec4 p = vec4(position, 1);
#ifdef SKINNED
    p = (pose[int(bones.x)] * weights.x + pose[int(bones.y)] * weights.y + pose[int(bones.z)] * weights.z + pose[int(bones.w)] * weights.w) * p;
#else
    p = vec4(dot(placeX, p), dot(placeY, p), dot(placeZ, p), 1);
#endif
    gl_Position = viewProjection * p;
}
