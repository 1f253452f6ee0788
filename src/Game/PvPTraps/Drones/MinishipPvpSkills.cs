/*
 * Gives five drone tricks their timing, each as an Act routine in which a yielded number is a wait
 * in seconds. Four of them loop until the routine is ended from outside, while the meteor shower
 * runs once and finishes. Furnish adds the parts a trick needs before it can fire, and Strike and
 * Bolt, which are not declared here, deliver the hits of the others.
 */
namespace Torvane;

/// <summary>Small ships sink into the field on both sides and burst into rockets that find the ship.</summary>
sealed class Miniship11PvpSkill : DroneTrick
{
    const float waitFireTime = 1.2f, Sinks = 0.5f, POS_X = 1.8f, POS_Y = 9, DISTANCE_Y = -3.5f, Rests = 15;

    static readonly int[] fireNum = [4, 4, 6, 8, 12, 16];

    readonly QorHomingShot rockets = new() { _BulletPrefab = EnemyBulls.Seeker, _BulletNum = 2, _BulletSpeed = 2.6f, _BetweenDelay = 0.15f, _InitialPooling = false };
    SceneObject ship;

    protected override void Furnish(SceneObject host) => host.Add((ship = new("Ship", active: false) { new SpriteRenderer("ships/skills/squad-1") { Size = new(0.8f, 0.87f), Order = 32 }, rockets }));

    protected override IEnumerator<Wait> Act()
    {
        while (true)
        {
            // The level is clamped to the table: 2 gives 6 ships, and 5 or more gives 16. Each
            // ship takes 1.2 seconds, so level 2 means 7.2 seconds of ships and then 15 of rest.
            for (var i = 0; i < fireNum[Math.Clamp(PvpConfig.instance.Mini11Skin2PvpLevel, 0, fireNum.Length - 1)]; i++)
            {
                // One ship object serves for all, so it must be hidden at the end of a turn before
                // it is placed again. Even turns come in at 1.8, odd ones at -1.8.
                ship.Transform.Position = new(i % 2 == 0 ? POS_X : -POS_X, POS_Y);
                ship.SetActive(true);
                ship.Transform.MoveYTo(POS_Y + DISTANCE_Y, Sinks).With(Ease.OutBack);
                yield return Sinks;
                rockets.Shot();
                // The sinking has already used 0.5 of the 1.2 seconds. The 0.7 that remain are
                // longer than the 0.15 between the two rockets.
                yield return waitFireTime - Sinks;
                ship.SetActive(false);
            }
            yield return Rests;
        }
    }
}

/// <summary>Spears of ice fall on marked places. They cool the ship down.</summary>
sealed class Miniship12PvpSkill : DroneTrick
{
    const float CAST_TIME = 0.7f, Warning = 1.2f, Radius = 0.8f;

    protected override IEnumerator<Wait> Act()
    {
        while (true)
        {
            yield return CAST_TIME;
            // The loop doesn't wait for the strike to land. A new one is cast every 0.7 seconds
            // with a warning of 1.2, so marked places overlap in time.
            Strike(WKTrapPvpLetItSnow.AboutShip(), Warning, Radius, static at =>
            {
                // The cold reaches 0.8 * 1.6 = 1.28 units, further than the strike's own radius,
                // and spares a ship in its SafeLife.
                if (Player.Instance is { SafeLife: false } ship && Vector2.Distance(at, Ship) < Radius * 1.6f)
                    ship.temperature = 0;
            });
        }
    }
}

/// <summary>Lightning eats the ship's shots.</summary>
sealed class Miniship13PvpSkill : DroneTrick
{
    const float Between = 0.4f, Reach = 10, Sweep = 1;
    const int MostAtOnce = 10;

    readonly List<Hit> shots = [];

    protected override IEnumerator<Wait> Act()
    {
        while (true)
        {
            yield return Between;
            Physics.OverlapCircle(At, Reach, Layers.Mask(Layers.PlayerBullet), shots, MostAtOnce);
            var near = shots.Find(static hit => hit.Object.Get<BulletController>() != null);
            // The target is fixed before the second query reuses the list. With no bullet in
            // reach, near.Object is null and the bolt goes to a random point.
            var at = near.Object != null ? near.Object.Transform.Position : new Vector2(Rand.Range(-3f, 3), Rand.Range(-6f, 1));
            Bolt(at);
            SoundManager.instance.PlaySoundFx("Zap", 0.4f, 0.1f, 1.6f);
            Physics.OverlapCircle(at, Sweep, Layers.Mask(Layers.PlayerBullet), shots, MostAtOnce);
            // Walks over a copy, so the list may change while bullets are destroyed.
            foreach (var hit in shots.ToArray())
                hit.Object.Get<BulletController>()?.Destroy();
        }
    }
}

/// <summary>A shower of meteors on the lower half of the field.</summary>
sealed class Miniship14PvpSkill : DroneTrick
{
    const float betweenMeteorTime = 0.4f, CAST_TIME = 0.9f, Radius = 0.75f, Starts = 1.5f;
    const int numOfMeteors = 12;

    protected override IEnumerator<Wait> Act()
    {
        yield return Starts;
        // Twelve casts 0.4 seconds apart: the first at 1.5 seconds, the last at 5.9.
        for (var left = numOfMeteors; left > 0; left--)
        {
            Strike(new(Rand.Range(-2.5f, 2.5f), Rand.Range(-4.2f, 1)), CAST_TIME, Radius, null);
            yield return betweenMeteorTime;
        }
    }
}

/// <summary>Swings its blade: crescents that fly down, to the right, to the left, straight.</summary>
sealed class Miniship15PvpSkill : DroneTrick
{
    const float Rests = 2.2f, Between = 0.35f;

    static readonly float[] ways = [165, 195, 180];

    readonly QorLinearShot blade = new() { _BulletPrefab = EnemyBulls.Blade, _BulletNum = 1, _BulletSpeed = 4.5f, scaleBullets = true, bulletScale = new(2), _InitialPooling = false, shotAudioClip = "Shot Wave" };

    protected override void Furnish(SceneObject host) => host.Add(blade);

    protected override IEnumerator<Wait> Act()
    {
        while (true)
        {
            yield return Rests;
            foreach (var way in ways)
            {
                // Set anew before each crescent, so that all three start from where the drone is
                // at that moment. A round takes 2.2 + 3 * 0.35 = 3.25 seconds.
                blade.Transform.Position = At;
                blade._Angle = way;
                blade.Shot();
                yield return Between;
            }
        }
    }
}
