/*
 * Holds the GLSL sources for two chains of drawing. Corner is the vertex stage for pieces with
 * corners of their own and feeds Plain, Laid, Toned and Heavy, which differ in how much of its
 * output they read. Whole makes one oversized triangle from the vertex number alone and passes on
 * only uv, which is all that Bright, Spread and Added take from it. Stages are joined by the names
 * of their variables, so renaming an output in Corner or Whole means renaming it in each fragment
 * program that reads it.
 */
namespace Torvane.Engine;

/// <summary>
/// The programs of the graphics card. Colours are premultiplied. Each corner carries a colour that multiplies the picture, one that is
/// laid over it, and three numbers that turn its hue and take its colour away, so most looks need no program of their own.
/// </summary>
static class Shaders
{
    /// <summary>
    /// Places arrive in world units; view scales them by xy and shifts them by zw into clip space,
    /// while world passes the unscaled place on for the masks in Heavy. Tone packs signed numbers
    /// into the range 0 to 1: for xy, 128/255 means 0, 188/255 means 1 and 8/255 means -2; for z,
    /// 120/255 means 1. A tone of (188, 128, 0)/255 thus becomes (1, 0, 0), which leaves the
    /// picture's colours alone. The fourth numbers of lay and tone are not read.
    /// </summary>
    public const string Corner = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 point;
        layout(location = 2) in vec4 multiply;
        layout(location = 3) in vec4 lay;
        layout(location = 4) in vec4 tone;
        uniform vec4 view;
        out vec2 uv;
        out vec4 multiplied;
        out vec3 laid;
        out vec3 toned;
        out vec2 world;
        void main()
        {
            uv = point;
            multiplied = multiply;
            laid = lay.rgb;
            toned = vec3((tone.xy * 255.0 - 128.0) / 60.0, tone.z * 255.0 / 120.0);
            world = place;
            gl_Position = vec4(place * view.xy + view.zw, 0.0, 1.0);
        }
        """;

    /// <summary>
    /// Ignores laid and toned, so it suits only corners that lay nothing over and whose tone is
    /// neutral. The product stays premultiplied as long as both factors are: half-clear white (0.5,
    /// 0.5, 0.5, 0.5) times (0.5, 0, 0, 0.5) gives (0.25, 0, 0, 0.25).
    /// </summary>
    public const string Plain = """
        #version 330
        uniform sampler2D page;
        in vec2 uv;
        in vec4 multiplied;
        out vec4 result;
        void main()
        {
            result = texture(page, uv) * multiplied;
        }
        """;

    /// <summary>
    /// The laid colour is scaled by the picture's own alpha, so clear pixels stay clear, but not by
    /// the alpha in multiplied: fading a corner through multiply alone does not fade what is laid.
    /// Only rgb grows. From (0.5, 0.5, 0.5, 0.5), unmultiplied, a laid red of 0.2 makes (0.6, 0.5,
    /// 0.5, 0.5); colour above alpha is light added under premultiplied blending.
    /// </summary>
    public const string Laid = """
        #version 330
        uniform sampler2D page;
        in vec2 uv;
        in vec4 multiplied;
        in vec3 laid;
        out vec4 result;
        void main()
        {
            vec4 c = texture(page, uv);
            result = c * multiplied;
            result.rgb += c.a * laid;
        }
        """;

    /// <summary>
    /// The three numbers weigh the colour itself, its turn around the grey axis and its brightness.
    /// In a grey the second term cancels out, so greys keep their value when x and z add up to 1.
    /// Pure red under (0, 1, 0) becomes (0, 1, -1), clamped to green; under (0, 0, 1) it becomes a
    /// grey of 0.3. The clamp to c.a comes before multiplying, because the sum can leave the range
    /// that premultiplied colour allows.
    /// </summary>
    public const string Toned = """
        #version 330
        uniform sampler2D page;
        in vec2 uv;
        in vec4 multiplied;
        in vec3 laid;
        in vec3 toned;
        out vec4 result;
        void main()
        {
            vec4 c = texture(page, uv);
            vec3 t = toned.x * c.rgb + toned.y * (c.brg - c.gbr) + toned.z * dot(c.rgb, vec3(0.3, 0.59, 0.11));
            result = vec4(clamp(t, 0.0, c.a), c.a) * multiplied;
            result.rgb += c.a * laid;
        }
        """;

    /// <summary>Covers the whole picture, without any corners of its own.</summary>
    public const string Whole = """
        #version 330
        out vec2 uv;
        void main()
        {
            uv = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0;
            gl_Position = vec4(uv * 2.0 - 1.0, 0.0, 1.0);
        }
        """;

    /// <summary>What is brighter than its surroundings may be.</summary>
    public const string Bright = """
        #version 330
        uniform sampler2D page;
        uniform vec4 setting;       // size of a pixel, threshold
        in vec2 uv;
        out vec4 result;
        vec3 above(vec2 at)
        {
            vec3 c = texture(page, at).rgb;
            float most = max(c.r, max(c.g, c.b));
            return c * max(most - setting.z, 0.0) / max(most, 0.001);
        }
        void main()
        {
            vec2 p = setting.xy, q = vec2(p.x, -p.y);
            result = vec4((above(uv - p) + above(uv + p) + above(uv - q) + above(uv + q)) * 0.25, 1.0);
        }
        """;

    /// <summary>Spreads it to all sides.</summary>
    public const string Spread = """
        #version 330
        uniform sampler2D page;
        uniform vec4 setting;       // the step
        in vec2 uv;
        out vec4 result;
        vec4 round(vec2 a, vec2 b)
        {
            vec2 p = a * setting.xy, q = b * setting.xy;
            return texture(page, uv + p) + texture(page, uv - p) + texture(page, uv + q) + texture(page, uv - q);
        }
        void main()
        {
            result = texture(page, uv) * 0.08
                + round(vec2(1.7, 0.0), vec2(0.0, 1.7)) * 0.105
                + round(vec2(2.7, 2.7), vec2(2.7, -2.7)) * 0.075
                + round(vec2(5.0, 0.0), vec2(0.0, 5.0)) * 0.05;
        }
        """;

    /// <summary>Lays light over what is there.</summary>
    public const string Added = """
        #version 330
        uniform sampler2D page;
        uniform vec4 setting;       // strength
        in vec2 uv;
        out vec4 result;
        void main()
        {
            result = vec4(texture(page, uv).rgb * setting.x, 0.0);
        }
        """;

    /// <summary>Toned, with what else a piece needs: a software renderer pays for every line that stands here, used or not.</summary>
    public static string Heavy(bool dissolving, bool broken, bool masked) =>
        "#version 330\n" + (dissolving ? "#define DISSOLVING\n" : "") + (broken ? "#define BROKEN\n" : "") + (masked ? "#define MASKED\n" : "") + heavy;

    /// <summary>
    /// Has no version line, since Heavy must put that and the defines ahead of it. Order matters:
    /// tearing picks the pixel, then come tone, dissolving and masks, which scale all four channels
    /// to stay premultiplied. Dissolving at amount 0.5 gives left = n - 0.46: pixels below 0.46
    /// vanish, those up to 0.62 blend from the edge colour; at 1 nothing remains. Noise wraps after
    /// dissolve.y cells, so a whole-number grain repeats seamlessly. Overlapping masks join through
    /// max. Their calls are written out because GLSL 3.30 cannot index samplers by a variable.
    /// </summary>
    const string heavy = """
        uniform sampler2D page;
        uniform vec4 frame;
        in vec2 uv;
        in vec4 multiplied;
        in vec3 laid;
        in vec3 toned;
        in vec2 world;
        out vec4 result;

        float chance(vec2 p)
        {
            vec3 q = fract(p.xyx * 0.1031);
            q += dot(q, q.yzx + 33.33);
            return fract((q.x + q.y) * q.z);
        }

        #ifdef DISSOLVING
        uniform vec4 dissolve;      // amount, grain, offset
        uniform vec3 edge;

        float noise(vec2 p, float period)
        {
            vec2 cell = floor(p), f = fract(p);
            f = f * f * (3.0 - 2.0 * f);
            vec2 a = mod(cell, period), b = mod(cell + 1.0, period);
            return mix(mix(chance(a), chance(vec2(b.x, a.y)), f.x), mix(chance(vec2(a.x, b.y)), chance(b), f.x), f.y);
        }
        #endif

        #ifdef BROKEN
        uniform vec4 glitch;        // amount, pixels, tearing, scanlines
        uniform vec3 glitch2;       // colour shift, blocks, step of time

        vec4 sampled(vec2 local)
        {
            vec2 inside = step(vec2(0.0), local) * step(local, vec2(1.0));
            return texture(page, frame.xy + clamp(local, 0.0, 1.0) * frame.zw) * inside.x * inside.y;
        }

        vec4 broken(vec2 local)
        {
            float t = glitch2.z;
            vec2 cell = floor(local * vec2(4.0, 7.0));
            if (chance(cell + t) < 0.45 * glitch.y * min(glitch.x, 1.0))
                local = (floor(local * 18.0) + 0.5) / 18.0;
            float row = floor(local.y * 26.0);
            local.x += (chance(vec2(row, t)) - 0.5) * step(0.72, chance(vec2(t, row + 7.0))) * 0.45 * glitch.z * glitch.x;
            local.x += (chance(cell + t + 3.0) - 0.5) * step(0.82, chance(cell.yx + t)) * 0.5 * glitch2.y * glitch.x;
            float shift = 0.045 * glitch2.x * glitch.x * (0.4 + chance(vec2(t, 5.0)));
            vec4 left = sampled(local - vec2(shift, 0.0)), middle = sampled(local), right = sampled(local + vec2(shift, 0.0));
            vec4 c = vec4(left.r, middle.g, right.b, max(middle.a, max(left.a, right.a) * 0.55));
            c.rgb *= 1.0 - 0.4 * min(glitch.w, 1.0) * step(0.5, fract(local.y * 34.0 + t * 0.37));
            return c;
        }
        #endif

        #ifdef MASKED
        uniform ivec2 masks;        // count, inside or outside
        uniform sampler2D mask0;
        uniform sampler2D mask1;
        uniform sampler2D mask2;
        uniform sampler2D mask3;
        uniform vec3 maskX[4];
        uniform vec3 maskY[4];
        uniform vec4 maskFrame[4];

        float masked(int i, sampler2D mask)
        {
            vec2 p = vec2(dot(maskX[i], vec3(world, 1.0)), dot(maskY[i], vec3(world, 1.0)));
            vec2 inside = step(vec2(0.0), p) * step(p, vec2(1.0));
            return texture(mask, maskFrame[i].xy + clamp(p, 0.0, 1.0) * maskFrame[i].zw).a * inside.x * inside.y;
        }
        #endif

        void main()
        {
            vec2 local = (uv - frame.xy) / frame.zw;
        #ifdef BROKEN
            vec4 c = broken(local);
        #else
            vec4 c = texture(page, uv);
        #endif
            vec3 t = toned.x * c.rgb + toned.y * (c.brg - c.gbr) + toned.z * dot(c.rgb, vec3(0.3, 0.59, 0.11));
            result = vec4(clamp(t, 0.0, c.a), c.a) * multiplied;
            result.rgb += c.a * laid;
        #ifdef DISSOLVING
            vec2 p = (local + dissolve.zw) * dissolve.y;
            float n = noise(p, dissolve.y) * 0.65 + noise(p * 3.0, dissolve.y * 3.0) * 0.35;
            // Noise keeps to the middle; spread out, it goes evenly.
            n = smoothstep(0.15, 0.85, n);
            float left = n + 0.09 - dissolve.x * 1.1;
            result.rgb = mix(edge * result.a, result.rgb, smoothstep(0.03, 0.16, left));
            result *= smoothstep(0.0, 0.02, left);
        #endif
        #ifdef MASKED
            float open = masked(0, mask0);
            if (masks.x > 1) open = max(open, masked(1, mask1));
            if (masks.x > 2) open = max(open, masked(2, mask2));
            if (masks.x > 3) open = max(open, masked(3, mask3));
            result *= masks.y > 0 ? open : 1.0 - open;
        #endif
        }
        """;
}
