/*
 * Carries a level's overrides for one boss shot and writes them into it. ApplySettings tests each
 * value on its own, so one still at its default changes nothing. Common values are set on
 * QorBaseShot directly, while others go through WKUtils.SetVar by field name. SetDefaults turns
 * the numeric overrides off again.
 */
namespace Torvane;

/// <summary>What a level changes of one shot of its boss. Numbers below zero leave the shot's own.</summary>
public class WKBossVariant_ShotSetting
{
    public QorBaseShot shot;
    public string path = "";               // below the boss, after the prefix of its slot
    public int bulletNum = -1;
    public float bulletSpeed = -1;
    public float acceSpeed = -1, accelTurn = -1;
    public bool isNegAcceSpeed, isNegAccelTurn; // below zero counts, too
    public float[] randomAccelTurn = [];
    public int expBullNumOverride;
    public float homingAngleSpeed = -1;
    public float shuffleShot_fixedGap = -1;
    public int wayNum = -1, betweenAngle = -1;
    public float betweenDelay = -1;
    public int maxBounces = -1;

    /// <summary>Each kind of shot takes what it knows.</summary>
    public void ApplySettings(QorBaseShot shot)
    {
        // A null argument falls back on the stored shot, so one of the two must exist before any
        // value passes its test.
        if (shot != null)
            this.shot = shot;
        var to = this.shot;
        // Zero bullets counts as not set, whereas a speed of 0 below is written.
        if (bulletNum > 0)
            to._BulletNum = bulletNum;
        if (bulletSpeed >= 0)
            to._BulletSpeed = bulletSpeed;
        if (acceSpeed >= 0 || isNegAcceSpeed)
            to._AccelerationSpeed = acceSpeed;
        if (accelTurn >= 0 || isNegAccelTurn)
            to._AccelerationTurn = accelTurn;
        // Needs exactly two numbers; the empty default, or any other length, is skipped.
        if (randomAccelTurn.Length == 2)
            WKUtils.SetVar(to, "_RandomAccelTurn", randomAccelTurn);
        if (expBullNumOverride > 0)
            to.expBullNumOverride = expBullNumOverride;
        if (homingAngleSpeed >= 0)
            WKUtils.SetVar(to, "_HomingAngleSpeed", homingAngleSpeed);
        // The gap belongs to the WKShuffleShot found through the shot's parents; without one the
        // value is dropped.
        if (shuffleShot_fixedGap >= 0 && to.InParents<WKShuffleShot>() is { } barrage)
            barrage.fixedGap = shuffleShot_fixedGap;
        if (wayNum >= 0)
            WKUtils.SetVar(to, "_WayNum", wayNum);
        if (betweenAngle >= 0)
            WKUtils.SetVar(to, "_BetweenAngle", (float)betweenAngle);
        if (betweenDelay >= 0)
        {
            // One number sets both delays, so a level cannot tell them apart.
            WKUtils.SetVar(to, "_BetweenDelay", betweenDelay);
            WKUtils.SetVar(to, "_NextLineDelay", betweenDelay);
        }
        if (maxBounces > 0)
            to.maxBounces = maxBounces;
    }

    public void SetDefaults()
    {
        bulletNum = wayNum = betweenAngle = maxBounces = -1;
        bulletSpeed = acceSpeed = accelTurn = homingAngleSpeed = shuffleShot_fixedGap = betweenDelay = -1;
        expBullNumOverride = 0;
    }
}
