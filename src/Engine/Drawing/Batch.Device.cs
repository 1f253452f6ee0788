/*
 * Turns the quads that the batch has collected into draw calls. Open makes the buffers and
 * programs, Begin sets the views and the first clips and masks of a frame, and Flush, through End
 * or Shine, uploads the corners and draws piece by piece. A piece is a run of quads that share
 * texture, clip, mask, view and look; it names its clip and mask set by their index in lists that
 * live until the next Begin. Whatever changes one of these states therefore sets fresh. Pushes and
 * pops must balance within a frame, as Begin does not clear their stacks.
 */
using System.Numerics;
using Raylib_cs;

namespace Torvane.Engine;

/// <summary>What the batch does with the graphics card: buffers, programs, clips, masks and the view.</summary>
public sealed unsafe partial class Batch
{
    // Corners are numbered with 16 bits.
    const int MostQuads = 65536 / 4;
    // While one buffer is being drawn the next can be filled.
    const int Buffers = 3;
    /// <summary>
    /// The fields A to D of MaskSet and the four samplers set in Prepare must agree with this
    /// number.
    /// </summary>
    const int MostMasks = 4;

    /// <summary>
    /// Seen holds least x, least y, greatest x and greatest y in world units. Whole means that no
    /// scissor is needed.
    /// </summary>
    struct Clip
    {
        public Vector4 Seen;
        public bool Whole;
    }

    /// <summary>
    /// Only the first Count of the four masks are filled. A set with Count 0 cuts nothing, whatever
    /// Inside says.
    /// </summary>
    struct MaskSet
    {
        public int Count;
        public bool Inside;
        public Mask A, B, C, D;
    }

    struct Mask
    {
        public Picture Picture;
        public Matrix3x2 ToPicture;
    }

    readonly uint[] arrays = new uint[Buffers], buffers = new uint[Buffers];
    readonly List<Clip> clips = [];
    readonly List<MaskSet> maskSets = [];
    readonly Stack<int> clipsBefore = new(), masksBefore = new();
    GpuProgram plain, laid, toned;
    BloomPasses bloom;
    readonly GpuProgram[] heavyPrograms = new GpuProgram[8];
    /// <summary>
    /// The last two are the current places in clips and maskSets; 0 stands for no clip and no mask.
    /// </summary>
    int buffer, clip, mask;
    int overlays;
    /// <summary>
    /// The first two turn a place into the card's range of -1 to 1: x and y are factors, z and w
    /// are added afterwards. The other two are the rectangles which those views show, laid out as
    /// in Clip.
    /// </summary>
    Vector4 view, overlayView, viewSeen, overlaySeen;
    Vector4 port;

    /// <summary>Makes buffers and programs, at the start and for each new window.</summary>
    internal void Open()
    {
        // Each quad is two triangles over four corners: quad 1 gives 4, 5, 6 and 4, 6, 7. The
        // pattern never changes, so it is uploaded once for each buffer, and the last quad ends at
        // corner 65535, the most that 16 bits can hold.
        var indices = new ushort[MostQuads * 6];
        for (var quad = 0; quad < MostQuads; quad++)
        {
            var first = quad * 4;
            var at = quad * 6;
            indices[at] = indices[at + 3] = (ushort)first;
            indices[at + 1] = (ushort)(first + 1);
            indices[at + 2] = indices[at + 4] = (ushort)(first + 2);
            indices[at + 5] = (ushort)(first + 3);
        }
        for (var i = 0; i < Buffers; i++)
        {
            arrays[i] = Rlgl.LoadVertexArray();
            // The array must be bound first, for it records the attributes and the index buffer
            // that are set up after it.
            Rlgl.EnableVertexArray(arrays[i]);
            buffers[i] = Rlgl.LoadVertexBuffer(null, MostQuads * 4 * sizeof(Corner), true);
            var offset = 0;
            // Order and types must follow the fields of Corner exactly, since the offsets are
            // summed up from them: 0, 8, 16, 20 and 24.
            Attribute(0, 2, Rlgl.FLOAT, ref offset);
            Attribute(1, 2, Rlgl.FLOAT, ref offset);
            Attribute(2, 4, Rlgl.UNSIGNED_BYTE, ref offset);
            Attribute(3, 4, Rlgl.UNSIGNED_BYTE, ref offset);
            Attribute(4, 4, Rlgl.UNSIGNED_BYTE, ref offset);
            fixed (ushort* data = indices)
                Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        }
        Rlgl.DisableVertexArray();
        plain = new(Shaders.Corner, Shaders.Plain);
        laid = new(Shaders.Corner, Shaders.Laid);
        toned = new(Shaders.Corner, Shaders.Toned);
        // These are made again when first needed, because programs of an earlier window cannot be
        // used in a new one.
        Array.Clear(heavyPrograms);
        bloom = null;
    }

    static void Attribute(uint place, int parts, int type, ref int offset)
    {
        // Bytes are normalised, so 255 reaches the program as 1; floats pass unchanged.
        Rlgl.SetVertexAttribute(place, parts, type, type == Rlgl.UNSIGNED_BYTE, sizeof(Corner), offset);
        Rlgl.EnableVertexAttribute(place);
        offset += parts * (type == Rlgl.FLOAT ? 4 : 1);
    }

    /// <summary>Begins a frame: where the camera looks, and the part of the window (pixels from the lower left) that shows it.</summary>
    internal void Begin(Vector2 middle, Vector2 half, Vector2 overlayHalf, Vector4 port, List<SpriteMask> sceneMasks)
    {
        frame = Renderer.Drawn;
        this.port = port;
        // With the middle at x = 2 and a half width of 4, the place 6 becomes 6 / 4 - 2 / 4 = 1,
        // the right edge.
        view = new(1 / half.X, 1 / half.Y, -middle.X / half.X, -middle.Y / half.Y);
        overlayView = new(1 / overlayHalf.X, 1 / overlayHalf.Y, 0, 0);
        viewSeen = new(middle.X - half.X, middle.Y - half.Y, middle.X + half.X, middle.Y + half.Y);
        overlaySeen = new(-overlayHalf, overlayHalf.X, overlayHalf.Y);
        seen = viewSeen;
        clips.Clear();
        clips.Add(new() { Whole = true, Seen = viewSeen });
        maskSets.Clear();
        // The order is fixed, as UseMasks takes the value of MaskUse for the index: 0 no masks, 1
        // inside the scene's masks, 2 outside them.
        maskSets.Add(default);
        maskSets.Add(Gather(sceneMasks, true));
        maskSets.Add(Gather(sceneMasks, false));
        clip = mask = 0;
        overlays = 0;
        fresh = true;
    }

    internal void End() => Flush();

    /// <summary>The first light takes longest: it is spent while the game loads.</summary>
    internal void WarmUp()
    {
        // The passes are kept for Shine until Open drops them. Begin must have set port before.
        if (bloom == null)
            (bloom = new()).Run(port, 0, 1);
    }

    /// <summary>What has been drawn so far begins to shine.</summary>
    internal void Shine(Bloom light)
    {
        // The waiting quads must reach the screen first, or the light would miss them.
        Flush();
        if (Renderer.IsOpen)
            (bloom ??= new()).Run(port, light.Strength, light.Threshold);
    }

    /// <summary>Until <see cref="PopClip"/> nothing is drawn outside this upright rectangle of the world, nor outside the one pushed before.</summary>
    public void PushClip(Vector2 min, Vector2 max)
    {
        clipsBefore.Push(clip);
        // Only the overlap with what is seen so far remains. If there is none, a maximum falls
        // below its minimum, and Cut makes that an empty scissor.
        seen = new(Math.Max(seen.X, min.X), Math.Max(seen.Y, min.Y), Math.Min(seen.Z, max.X), Math.Min(seen.W, max.Y));
        clip = clips.Count;
        clips.Add(new() { Seen = seen });
        fresh = true;
    }

    public void PopClip()
    {
        clip = clipsBefore.Pop();
        // The entry for no clip holds the camera's rectangle, which is wrong within an overlay, so
        // that case is chosen by hand.
        seen = clips[clip].Whole ? overlays > 0 ? overlaySeen : viewSeen : clips[clip].Seen;
        fresh = true;
    }

    /// <summary>Until <see cref="PopMask"/> things show only where this picture is opaque. The innermost mask counts.</summary>
    public void PushMask(Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max)
    {
        // A set of its own, not joined with the one before: that is why only the innermost mask
        // counts.
        var set = new MaskSet { Inside = true };
        Add(ref set, picture, world, min, max);
        masksBefore.Push(mask);
        mask = maskSets.Count;
        maskSets.Add(set);
        fresh = true;
    }

    public void PopMask()
    {
        mask = masksBefore.Pop();
        fresh = true;
    }

    /// <summary>Lets the sprite masks of the scene cut what follows, where no mask was pushed.</summary>
    internal void UseMasks(MaskUse use)
    {
        // A pushed mask has precedence over the scene's masks until it is popped.
        if (mask == (int)use || masksBefore.Count > 0)
            return;
        mask = (int)use;
        fresh = true;
    }

    /// <summary>Until <see cref="EndOverlay"/> the camera's movement, zoom and shake do not count: the view is 7.2 × 12.8 round (0, 0).</summary>
    public void BeginOverlay()
    {
        // Overlays may be nested; only the outermost pair switches the view.
        if (overlays++ > 0)
            return;
        seen = overlaySeen;
        fresh = true;
    }

    public void EndOverlay()
    {
        if (--overlays > 0)
            return;
        seen = viewSeen;
        fresh = true;
    }

    static MaskSet Gather(List<SpriteMask> sprites, bool inside)
    {
        var set = new MaskSet { Inside = inside };
        // Masks that Add turns down do not use up one of the four places, so a later sprite can
        // still take it.
        foreach (var sprite in sprites)
            if (set.Count < MostMasks)
                Add(ref set, sprite.Picture, sprite.Transform.World, sprite.Min, sprite.Max);
        return set;
    }

    static void Add(ref MaskSet set, Picture picture, in Matrix3x2 world, Vector2 min, Vector2 max)
    {
        if (picture.Texture == 0)
            Atlas.Bring(picture);
        // The picture's (0, 0) goes to (min.X, max.Y) and its (1, 1) to (max.X, min.Y). The
        // inverse is kept because the program starts from a world place and looks up the picture.
        var size = max - min;
        // From the unit square of the picture, y down, to the world.
        var fromPicture = new Matrix3x2(size.X, 0, 0, -size.Y, min.X, max.Y) * world;
        // A picture still without pixels, or one squeezed to no area, adds no mask. If the set
        // stays empty, things are drawn uncut.
        if (picture.Texture == 0 || !Matrix3x2.Invert(fromPicture, out var toPicture))
            return;
        // Marks it as recently seen, so that the atlas does not give its place to another picture.
        picture.NeededAt = Renderer.Drawn;
        var added = new Mask { Picture = picture, ToPicture = toPicture };
        switch (set.Count++)
        {
            case 0: set.A = added; break;
            case 1: set.B = added; break;
            case 2: set.C = added; break;
            default: set.D = added; break;
        }
    }

    void Flush()
    {
        if (quads > 0)
            Draw();
        // Clips and mask sets stay, since the current indices and the stacks still point into them
        // in the middle of a frame.
        quads = pieceCount = 0;
        fresh = true;
    }

    void Draw()
    {
        // This ends the library's own batch, which would unbind our buffers.
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        buffer = (buffer + 1) % Buffers;
        Rlgl.UpdateVertexBuffer(buffers[buffer], corners, quads * 4 * sizeof(Corner), 0);
        Rlgl.EnableVertexArray(arrays[buffer]);
        // Mirrored quads turn the other way round and would vanish with culling. Without a depth
        // test, the order of drawing alone decides what lies in front.
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthTest();
        Rlgl.ActiveTextureSlot(0);

        // These remember what the card is set to, so that only changes cost a call. The null
        // values force the first piece to set program and view.
        GpuProgram program = null;
        var scissor = 0;
        bool? inOverlay = null;
        for (var i = 0; i < pieceCount; i++)
        {
            ref var piece = ref pieces[i];
            var wanted = ProgramFor(piece);
            if (wanted != program || piece.Overlay != inOverlay)
            {
                program = wanted;
                inOverlay = piece.Overlay;
                Rlgl.EnableShader(program.Id);
                // Each program keeps its own values, so the view is sent again after every change
                // of program too.
                program.Set("view", piece.Overlay ? overlayView : view);
            }
            if (piece.Clip != scissor)
            {
                scissor = piece.Clip;
                Cut(clips[scissor], piece.Overlay ? overlayView : view);
            }
            // This comes before the piece's texture is bound: masks use other texture slots, and
            // Prepare returns to slot 0 at its end.
            if (piece.Heavy is not null || maskSets[piece.Mask].Count > 0)
                Prepare(program, piece);
            Rlgl.EnableTexture(piece.Texture);
            // First and Count are in quads, with six indices each: quad 10 starts at index 60.
            Rlgl.DrawVertexArrayElements(piece.First * 6, piece.Count * 6, null);
        }
        // The scissor would otherwise go on cutting whatever is drawn after the batch.
        if (scissor != 0)
            Rlgl.DisableScissorTest();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.DisableVertexArray();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }

    void Cut(in Clip to, Vector4 through)
    {
        if (to.Whole)
        {
            Rlgl.DisableScissorTest();
            return;
        }
        var left = Pixel(to.Seen.X * through.X + through.Z, port.X, port.Z);
        var bottom = Pixel(to.Seen.Y * through.Y + through.W, port.Y, port.W);
        var right = Pixel(to.Seen.Z * through.X + through.Z, port.X, port.Z);
        var top = Pixel(to.Seen.W * through.Y + through.W, port.Y, port.W);
        Rlgl.EnableScissorTest();
        // Edges are rounded, not the size, so two clips that share an edge meet at the same pixel.
        Rlgl.Scissor(left, bottom, Math.Max(0, right - left), Math.Max(0, top - bottom));
    }

    /// <summary>
    /// From -1 to 1 onto the port: with start 100 and length 800, -1 gives 100 and 0 gives 500.
    /// </summary>
    static int Pixel(float place, float start, float length) => (int)MathF.Round(start + (place + 1) / 2 * length);

    GpuProgram ProgramFor(in Piece piece)
    {
        var masked = maskSets[piece.Mask].Count > 0;
        // Relies on the order of Need: whatever is above Tone, but has no heavy look, is drawn
        // with toned.
        if (piece.Heavy is null && !masked)
            return piece.Need >= Need.Tone ? toned : piece.Need == Need.Lay ? laid : plain;
        bool dissolving = piece.Heavy is { Dissolve: > 0 }, broken = piece.Heavy is { Glitch.Amount: > 0 };
        // Each of the three features is one bit of the index, so dissolving and masked is 1 + 4 =
        // 5. A program is built when its mix first appears, then kept.
        return heavyPrograms[(dissolving ? 1 : 0) + (broken ? 2 : 0) + (masked ? 4 : 0)] ??= new(Shaders.Corner, Shaders.Heavy(dissolving, broken, masked));
    }

    void Prepare(GpuProgram program, in Piece piece)
    {
        if (piece.Heavy is { } look)
        {
            var framed = piece.Framed;
            var glitch = look.Glitch;
            program.Set("frame", new Vector4(framed.Left, framed.Top, framed.Width, framed.Height));
            program.Set("dissolve", new Vector4(look.Dissolve, MathF.Max(1, MathF.Round(look.DissolveGrain)), look.DissolveOffset.X, look.DissolveOffset.Y));
            program.Set("edge", new Vector3(look.DissolveEdge.R, look.DissolveEdge.G, look.DissolveEdge.B));
            program.Set("glitch", new Vector4(glitch.Amount, glitch.Pixels, glitch.Tearing, glitch.Scanlines));
            // The last value is a whole step number from 0 to 996 that picks up speed with
            // Frequency. At Time.Real 60 and Frequency 1 it is 1080, wrapped to 83. The least of
            // 0.1 keeps it moving at Frequency 0.
            program.Set("glitch2", new Vector3(glitch.ColorShift, glitch.Blocks,
                MathF.Floor((float)(Time.Real * 18 * Math.Max(0.1f, glitch.Frequency)) % 997)));
        }
        var set = maskSets[piece.Mask];
        if (set.Count == 0)
            return;
        program.Set("masks", set.Count, set.Inside ? 1 : 0);
        Prepare(program, 0, set.A, "mask0", "maskX[0]", "maskY[0]", "maskFrame[0]");
        Prepare(program, 1, set.B, "mask1", "maskX[1]", "maskY[1]", "maskFrame[1]");
        Prepare(program, 2, set.C, "mask2", "maskX[2]", "maskY[2]", "maskFrame[2]");
        Prepare(program, 3, set.D, "mask3", "maskX[3]", "maskY[3]", "maskFrame[3]");
        Rlgl.ActiveTextureSlot(0);
    }

    static void Prepare(GpuProgram program, int index, in Mask to, string sampler, string x, string y, string frame)
    {
        // Set even for a mask that is not there: a sampler left alone reads slot 0, which holds
        // the piece's own picture.
        program.Set(sampler, index + 1);
        if (to.Picture is not { } picture)
            return;
        Rlgl.ActiveTextureSlot(index + 1);
        Rlgl.EnableTexture(picture.Texture);
        // One column of the matrix for each axis, so that a dot product with (x, y, 1) gives the
        // place in the picture. For a mask 2 wide from x = 1 it is 0.5, 0, -0.5, and the world's x
        // = 2 becomes 0.5, the middle.
        program.Set(x, new Vector3(to.ToPicture.M11, to.ToPicture.M21, to.ToPicture.M31));
        program.Set(y, new Vector3(to.ToPicture.M12, to.ToPicture.M22, to.ToPicture.M32));
        program.Set(frame, new Vector4(picture.Left, picture.Top, picture.Width, picture.Height));
    }
}
