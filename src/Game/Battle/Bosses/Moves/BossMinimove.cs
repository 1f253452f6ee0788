namespace Torvane;

/// <summary>Turns a boss, or a part of it, so that its lower side faces the ship; or sets it upright again.</summary>
public class BossMinimove : Component
{
    const float Arrived = 0.16f; // degrees

    public Transform target;               // what turns; the object itself, where none is given
    public SceneObject player;
    public bool useLerp = true;
    public float rotSpeed = 3.5f;          // of the way that is left, in a second
    public float nonLerpDegPerSec = 720;
    public float lerpSwitchThreshold = 45; // an aim farther off than this is never taken at the fixed speed
    public float most = 180;               // degrees that it turns from upright to either side
    public float speedMult = 1;
    public float maxKeepStraightSpdMult = 10;
    public bool keepStraight;

    float rote;

    public void KeepStraightOn() => keepStraight = true;

    public void KeepStraightOff() => keepStraight = false;

    protected override void OnWake()
    {
        if (target == null)
            target = Transform;
    }

    protected override void OnBegin() => player = Scenes.FindTag("Player");

    protected override void OnFrame()
    {
        if (target == null)
            return;
        if (keepStraight)
        {
            if (target.Rotation == 0)
                return;
            rote = 0;
        }
        else if (player != null)
        {
            var away = target.Position - player.Transform.Position;
            rote = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(-away.X, away.Y)), -most, most);
        }
        var mult = Time.Delta * speedMult * (keepStraight ? maxKeepStraightSpdMult : 1);
        var left = WKUtils.ShortWay(rote - target.Rotation);
        if (useLerp || lerpSwitchThreshold > 0 && MathF.Abs(WKUtils.ShortWay(rote)) > lerpSwitchThreshold)
            target.Rotation += left * Math.Clamp(mult * rotSpeed, 0, 1);
        else if (MathF.Abs(left) <= Math.Max(Arrived, mult * nonLerpDegPerSec))
            target.Rotation = rote;
        else
            target.Rotation += MathF.Sign(left) * mult * nonLerpDegPerSec;
    }
}
