/*
 * Turns a count of kills into a volley: Activate hands the count to a shuffle shot, whose gun is a
 * fan of three fireballs and whose points lie in a row above the field. Build wires these
 * together, and Attack describes the trap under its booster number.
 */
namespace Torvane;

/// <summary>Balls of fire from the upper edge, as many as the bomb had kills behind it.</summary>
public sealed class WKTrapPvpBombDragonfire : Component, IRivalTrap, ITrapBase
{
    const int Number = (int)BoosterType.Bomb * 10 + 2, Shown = 3;

    public WKShuffleShot shot;

    [Attacks(PvpAttackType.Booster, Number)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpBombDragonfire>("bomb-dragonfire", "title_booster_bomb_dragon");

    public void Activate(int times)
    {
        Log.Info($"WKTrapPvpBombDragonfire Activate: times {times}");
        // A bomb without kills fires nothing, though the call is still logged.
        if (times < 1)
            return;
        shot.shotCount = times;
        shot.StartShooting();
    }

    public void Demo() => Activate(Shown);

    [Template("Traps/WKTrapPvpBombDragonfire")]
    static SceneObject Build()
    {
        const float Above = 7;
        var fan = new QorNwayShot
        {
            _BulletPrefab = RivalBulls.Dragonfire, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 22,
            _BulletSpeed = 3.6f, _InitialPooling = false, shotAudioClip = "Dragon Breath", shotAudioVolume = 0.5f,
        };
        // Five points 1.3 apart, at x -2.6, -1.3, 0, 1.3 and 2.6.
        SceneObject[] points = [.. Enumerable.Range(-2, 5).Select(static point => new SceneObject("Point", at: new(point * 1.3f, Above)))];
        var trap = new WKTrapPvpBombDragonfire
        {
            shot = new() { shot = fan, shotPoints = [.. points.Select(static point => point.Transform)], fixedGap = 1.1f, maxShotCount = 4 },
        };
        return new("WKTrapPvpBombDragonfire") { trap, trap.shot, new SceneObject("Gun") { fan }, points };
    }
}
