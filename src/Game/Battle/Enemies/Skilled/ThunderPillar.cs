/*
 * Stuns a ship that stands in its line while a strike is on. OnInit must be called for each use:
 * it takes the owner, aims once and starts the routine that switches activate, the sign and the
 * lightning together. OnFrame only searches while activate is set, and the routine ends by
 * switching the host off.
 */
namespace Torvane;

/// <summary>Strikes several times along the line that led to the ship when it was placed. It stuns.</summary>
public class ThunderPillar : Component
{
    const float FirstStrike = 0.1f;

    public ElectricBarrierSO AtkData;
    public V2Enemy main;
    public Vector2 Range;
    public SceneObject thunderObj, noti;
    public bool activate;
    public float angle;

    readonly List<Player> targets = [];

    public void OnInit(V2Enemy owner)
    {
        (main, activate) = (owner, false);
        // Kept for OnFrame, so that the searched box is turned just as the lightning is.
        angle = Player.Instance != null ? QorUtil.GetZangleFromTwoPosition(Transform, Player.Instance.Transform) : 180;
        Transform.Rotation = angle;
        // Two routines at once would switch the same strike on and off against each other.
        HaltAll();
        Run(Strike());
    }

    protected override void OnFrame()
    {
        if (main == null || !activate)
            return;
        main.playerDetection.CheckTargets(Transform.Position, Range, angle, targets);
        if (targets.Count > 0 && !targets[0].IsDeath)
            PlayerController.Instance.ApplyDebuff(PlayerDebuff.Stun, AtkData.stunDur, canStack: true);
    }

    IEnumerator<Wait> Strike()
    {
        Set(false);
        yield return AtkData.atkDelay;
        // With the defaults the strikes begin 1.3, 2.5 and 3.7 seconds after placing and last 0.6
        // each, so it is over at 4.3.
        for (var i = 0; i < AtkData.atkTime; i++)
        {
            yield return i == 0 ? FirstStrike : AtkData.atkInterval;
            Set(true);
            yield return AtkData.atkInterval;
            Set(false);
        }
        Host.SetActive(false);
    }

    void Set(bool isOn)
    {
        activate = isOn;
        noti.SetActive(!isOn);
        thunderObj.SetActive(isOn);
    }
}
