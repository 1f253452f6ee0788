namespace Torvane;

/// <summary>Moves an object backwards along its own up, swaying to both sides.</summary>
public sealed class SineWaveMove : Component
{
    const float Turning = 10;              // of the way that is left, in a second

    public float[] speedRange = [], freqRange = [], magRange = []; // two numbers: drawn at each showing
    public Transform obj;
    public Transform tRot;                 // turns with the movement
    public float speed = 0.5f, spdMult = 1;
    public float freq = 4, mag = 1;
    public Vector2 dir;                    // the last step

    protected override void OnEnabled()
    {
        Draw(speedRange, ref speed);
        Draw(freqRange, ref freq);
        Draw(magRange, ref mag);
    }

    protected override void OnFrame()
    {
        dir = obj.Right * (MathF.Sin((float)Time.Now * freq) * mag * Time.Delta) - obj.Up * (speed * spdMult * Time.Delta);
        if (tRot != null && dir != default)
            tRot.Rotation += WKUtils.ShortWay(QorUtil.GetZangleFromTwoPosition(dir, default) - tRot.Rotation) * Math.Clamp(Turning * Time.Delta, 0, 1);
        obj.Position += dir;
    }

    static void Draw(float[] range, ref float value)
    {
        if (range.Length == 2)
            value = range.GetRandomWithin();
    }
}
