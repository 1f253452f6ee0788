/*
 * Each frame moves the animator's number part of the way towards the share of angleRange at which
 * pivot sees the target. Without a target it adopts the player's Transform once one exists, and
 * until then the number stays as it is.
 */
namespace Torvane;

/// <summary>Turns the ship's direction into a number of an animator: 0 at one end of the range, 1 at the other.</summary>
public class WKAim : Component
{
    public Animator anim;
    public string blendId = "aim";
    public Transform pivot, target;
    public bool targetPlayer = true;
    public float[] angleRange = [-280, -150];
    public float lerpSpeed = 5;
    public float startBlend = 0.5f;
    public bool isReversed;

    public float angle, cAngle, blend;

    public void Calibrate() => anim.Set(blendId, startBlend);

    protected override void OnFrame()
    {
        if (target == null && targetPlayer && Player.Instance != null)
            target = Player.Instance.Transform;
        if (target == null)
            return;
        // With the range -280 to -150, an angle of -215 gives cAngle 65 and share 0.5, while -280
        // gives share 1, hence blend goal 0 unless isReversed. The share is not clamped.
        angle = QorUtil.GetZangleFromTwoPosition(pivot, target);
        cAngle = angleRange[1] - angle;
        var share = cAngle / (angleRange[1] - angleRange[0]);
        blend = float.Lerp(anim.Number(blendId), isReversed ? share : 1 - share, Math.Clamp(lerpSpeed * Time.Delta, 0, 1));
        anim.Set(blendId, blend);
    }
}
