/*
 * Replaces a limb of the body by a loose one from the pool, which flies through the spot where the
 * ship is at that moment. Which limbs are left is kept only in their active state, and enabling
 * shows them all again.
 */
namespace Torvane;

/// <summary>Flies apart: one limb after the other comes off, and goes for the place where the ship was.</summary>
public sealed class Starfish : Component
{
    const float Sign = 0.8f, Flight = 1.5f, Beyond = 8;

    public SceneObject[] limbs = [];
    public float pause = 3.2f;

    protected override void OnEnabled()
    {
        foreach (var limb in limbs)
            limb.SetActive(true);
    }

    /// <summary>The next one, if any is left.</summary>
    public void Shed()
    {
        // Without a ship there is no aim, and the limb stays on.
        if (Array.Find(limbs, static limb => limb.ActiveSelf) is not { } limb || PlayerController.Instance is not { } ship)
            return;
        limb.SetActive(false);
        Vector2 from = limb.Transform.Position, aim = ship.Transform.Position;
        var loose = PoolUtils.Spawn("EnemyLimb", from).Host.Get<EnemyFly>();
        loose.Transform.Rotation = QorUtil.GetZangleFromTwoPosition(from, aim);
        loose.destroyOnEndMove = true;
        // Half a unit outward from the body. The 0.01 keeps a limb right at the centre from
        // normalizing a zero vector, which gives NaN; it goes straight up instead.
        var away = from + Vector2.Normalize(from - Transform.Position + new Vector2(0, 0.01f)) * 0.5f;
        loose.flight = new()
        {
            isMoveType2 = true, durationNextPointV2 = Sign, pathsV2 = [away, aim, aim + Vector2.Normalize(aim - away) * Beyond], durationMove2 = 2 * Flight,
        };
        loose.MoveType2();
        PoolUtils.Despawn(PoolUtils.Spawn("GroundMark", aim), Sign + 0.6f);
        SoundManager.instance.PlaySoundFx("Bounce", 0.6f);
    }
}
