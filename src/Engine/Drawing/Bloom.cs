using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>
/// Lets what is bright shine on what lies round it: on all that is drawn before it in its layer and order, so texts that lie above stay sharp. It costs a few
/// passes over a small copy of the picture, and rests for a minute where the machine cannot keep up.
/// </summary>
public sealed class Bloom : Drawable
{
    const int SlowSeconds = 3, Rest = 60;

    /// <summary>How strongly it shines, and from which brightness on.</summary>
    public float Strength = 1.5f, Threshold = 0.66f;

    double restsUntil;

    protected internal override void Draw(Batch batch)
    {
        if (Pace.SlowSeconds >= SlowSeconds)
            restsUntil = Time.Real + Rest;
        if (Strength > 0 && (Time.Real >= restsUntil || Renderer.IsPatient))
            batch.Shine(this);
    }
}

/// <summary>
/// The pictures in which the light spreads. It is soft: small ones do.
/// </summary>
sealed unsafe class BloomPasses
{
    const int ColorBuffer = 0x4000, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9;
    const int LessTheBrighter = 0x0307, One = 1, Add = 0x8006;
    const int Magnify = 0x2800, Minify = 0x2801, Linear = 0x2601, WrapS = 0x2802, WrapT = 0x2803, ToEdge = 0x812F;

    readonly GpuProgram bright = new(Shaders.Whole, Shaders.Bright), spread = new(Shaders.Whole, Shaders.Spread), laid = new(Shaders.Whole, Shaders.Added);
    readonly uint corners = Rlgl.LoadVertexArray();
    Target seen, one, other;

    struct Target
    {
        public uint Picture, Buffer;
        public int Width, Height;
    }

    /// <param name="port">The part of the window that shows the view, in pixels from the lower left.</param>
    public void Run(Vector4 port, float strength, float threshold)
    {
        int left = (int)port.X, bottom = (int)port.Y, width = (int)port.Z, height = (int)port.W;
        if (seen.Width != width / 2 || seen.Height != height / 2)
        {
            seen = Renew(seen, width / 2, height / 2);
            one = Renew(one, width / 8, height / 8);
            other = Renew(other, width / 8, height / 8);
        }
        Rlgl.BindFramebuffer(ReadFramebuffer, 0);
        Rlgl.BindFramebuffer(DrawFramebuffer, seen.Buffer);
        Copy(left, bottom, left + width, bottom + height, 0, 0, seen.Width, seen.Height, ColorBuffer);

        // Light fills what is dark; what is bright already keeps its lines. This also ends the library's own batch, which would unbind our corners.
        Rlgl.SetBlendFactors(LessTheBrighter, One, Add);
        Rlgl.SetBlendMode(BlendMode.Custom);
        Rlgl.DisableColorBlend();
        Rlgl.EnableVertexArray(corners);
        Rlgl.ActiveTextureSlot(0);
        Pass(bright, seen, one, new(1f / seen.Width, 1f / seen.Height, threshold, 0));
        Pass(spread, one, other, new(0.5f / one.Width, 0.5f / one.Height, 0, 0));
        Pass(spread, other, one, new(1.2f / one.Width, 1.2f / one.Height, 0, 0));
        Rlgl.EnableColorBlend();

        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(left, bottom, width, height);
        Fill(laid, one, new(strength, 0, 0, 0));
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableVertexArray();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    // The wrapper of this one has lost its arguments.
    [DllImport("raylib", EntryPoint = "rlBlitFramebuffer", CallingConvention = CallingConvention.Cdecl)]
    static extern void Copy(int fromLeft, int fromBottom, int fromRight, int fromTop, int left, int bottom, int right, int top, int what);

    static void Pass(GpuProgram program, in Target from, in Target to, Vector4 setting)
    {
        Rlgl.EnableFramebuffer(to.Buffer);
        Rlgl.Viewport(0, 0, to.Width, to.Height);
        Fill(program, from, setting);
    }

    static void Fill(GpuProgram program, in Target from, Vector4 setting)
    {
        Rlgl.EnableShader(program.Id);
        program.Set("setting", setting);
        Rlgl.EnableTexture(from.Picture);
        Rlgl.DrawVertexArray(0, 3);
    }

    static Target Renew(in Target old, int width, int height)
    {
        if (old.Buffer != 0)
        {
            Rlgl.UnloadFramebuffer(old.Buffer);
            Rlgl.UnloadTexture(old.Picture);
        }
        var made = new Target { Width = Math.Max(1, width), Height = Math.Max(1, height) };
        made.Picture = Rlgl.LoadTexture(null, made.Width, made.Height, PixelFormat.UncompressedR8G8B8A8, 1);
        foreach (var (what, value) in new[] { (Magnify, Linear), (Minify, Linear), (WrapS, ToEdge), (WrapT, ToEdge) })
            Rlgl.TextureParameters(made.Picture, what, value);
        made.Buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(made.Buffer, made.Picture, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        return made;
    }
}
