/*
 * Compiles a pair of shaders into one program and sets its uniforms by name. Each Set finds the
 * location through Place, which asks the driver once per name and then answers from a dictionary.
 * Set does not enable the program, and OpenGL writes uniforms to the one in use, so callers must
 * enable it first.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>One program of the graphics card and the places of its settings.</summary>
sealed unsafe class GpuProgram
{
    readonly Dictionary<string, int> places = [];

    public GpuProgram(string corner, string pixel)
    {
        // The native side reads up to a zero byte, hence the '\0'; the arrays stay pinned during
        // the call.
        fixed (byte* c = Encoding.UTF8.GetBytes(corner + '\0'), p = Encoding.UTF8.GetBytes(pixel + '\0'))
            Id = Rlgl.LoadShaderCode((sbyte*)c, (sbyte*)p);
    }

    public uint Id { get; }

    public int Place(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        // A name that the program lacks gives -1, which is remembered as well.
        fixed (byte* text = Encoding.UTF8.GetBytes(name + '\0'))
            places.Add(name, place = Rlgl.GetLocationUniform(Id, (sbyte*)text));
        return place;
    }

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, int value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Int, 1);

    public void Set(string name, int x, int y)
    {
        var both = stackalloc int[] { x, y };
        Rlgl.SetUniform(Place(name), both, (int)ShaderUniformDataType.IVec2, 1);
    }
}
