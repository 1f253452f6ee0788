/*
 * Fires heart arrows straight down from the top of the field, at the ship's horizontal position
 * when Activate is called. The muzzles are kept in a list and used again once their host is
 * inactive.
 */
namespace Torvane;

/// <summary>An arrow down the column in which the ship was. No shield stops it.</summary>
public sealed class WkTrapPvpValentine25Arrow : Component, IRivalTrap
{
    const float Top = 5.9f;

    readonly List<TrapMuzzle> muzzles = [];

    [Attacks(PvpAttackType.NONE, (int)PvPPlayerData.CustomEventId.OnCVS4Activate)]
    static PvpAttack Attack() => PvpAttack.By<WkTrapPvpValentine25Arrow>("valentine-arrow", "txt_attack_pvparrow");

    public void Activate(int level)
    {
        // A new muzzle is built only when all the others are still busy, so overlapping attacks do
        // not disturb each other.
        var muzzle = muzzles.Find(static one => !one.Host.ActiveSelf);
        if (muzzle == null)
        {
            muzzles.Add(muzzle = TrapMuzzle.Build(new QorNwayShot
            {
                _BulletPrefab = RivalBulls.HeartArrow, _BulletNum = 3, _WayNum = 1, _NextLineDelay = 0.25f,
                _BulletSpeed = 9, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 3",
            }));
            Host.Add(muzzle.Host);
        }
        muzzle.Fire(new(Player.Instance != null ? Player.Instance.Transform.Position.X : 0, Top), 180);
    }

    [Template("Traps/WkTrapPvpValentine25Arrow")]
    static SceneObject Build() => new("WkTrapPvpValentine25Arrow") { new WkTrapPvpValentine25Arrow() };
}
