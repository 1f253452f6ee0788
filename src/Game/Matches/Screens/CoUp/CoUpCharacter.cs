/*
 * Shows the mate's ship during a shared flight and tells his side where the player is. Build makes
 * it with a body drawn from his data. OnFrame then sends the player's place, moves the ship toward
 * goal, follows changes in the mate's data and shoots. Hear takes in the places he sends and
 * reaches the ship through the static instance that OnWake sets.
 */
namespace Torvane;

/// <summary>
/// The mate's ship on this field. It is where his program says that it is, and shoots like a drone; the player's own place goes out in return.
/// </summary>
public sealed class CoUpCharacter : Component
{
    /// <summary>The room's event that carries a place.</summary>
    public const byte Moved = 20;

    const float BetweenWords = 0.1f, Speed = 9, BetweenShots = 0.22f, Size = 0.5f;
    const int BelowShip = -5;

    static readonly Look pale = new() { Tint = Color.Hex("#BFE9FF"), Glow = 0.5f, GlowColor = Ink.Cyan };

    static CoUpCharacter instance;

    PvPPlayerData mate;
    SceneObject body;
    Vector2 goal;
    /// <summary>
    /// The first is measured on Time.Real, the second on Time.Now, so the two must not be compared.
    /// </summary>
    double nextWord, nextShot;

    static RoomLink Link => PvPPhotonEventHandler.Instance.Link;

    public static SceneObject Build(PvPPlayerData mate)
    {
        var start = new Vector2(1.6f, -4.6f);
        var body = Body(mate);
        return new("Mate", at: start) { new SortingGroup { Order = BelowShip }, new CoUpCharacter { mate = mate, body = body, goal = start }, body };
    }

    internal static void Hear(object content)
    {
        // A message is dropped if there is no ship or it is not two finite numbers; Math.Clamp
        // would let NaN through. An x of 5 becomes 3.4.
        if (instance.OrNull() is { } ship && content is float[] { Length: 2 } at && float.IsFinite(at[0]) && float.IsFinite(at[1]))
            ship.goal = new(Math.Clamp(at[0], -3.4f, 3.4f), Math.Clamp(at[1], -6, 6));
    }

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        if (Time.Real >= nextWord && Player.Instance.OrNull() is { } own)
        {
            nextWord = Time.Real + BetweenWords;
            Link.Raise(Moved, new[] { own.Transform.Position.X, own.Transform.Position.Y });
        }
        // Places come only about ten times a second, so the ship glides there in steps scaled by
        // the frame time.
        Transform.Position = WKAttractMine.Toward(Transform.Position, goal, Speed * Time.Delta);
        // Entry 1 is the mate. A missing entry fails the pattern too, so the ship goes when he is
        // defeated or no longer listed.
        if (mate is { isDefeat: true } || PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas.ElementAtOrDefault(1) is not { isDefeat: false } now)
        {
            Host.Destroy();
            return;
        }
        if (now.ownedShip != mate.ownedShip)
            Change(now);
        if (Time.Now >= nextShot)
            Shoot();
    }

    static SceneObject Body(PvPPlayerData mate) => ShadowShip.Body(mate.ownedShip, mate.shipSkill, pale, Size);

    /// <summary>He has found another ship.</summary>
    void Change(PvPPlayerData now)
    {
        // Keeping the new data makes the ships equal again; otherwise OnFrame would rebuild the
        // body frame after frame.
        mate = now;
        body.Destroy();
        Host.Add(body = Body(now));
    }

    void Shoot()
    {
        const int Box = 8;
        const float Damage = 4, PerLevel = 0.4f, Fast = 15;
        nextShot = Time.Now + BetweenShots;
        // The level is the player's own, not the mate's: at level 5 a shot does 4 + 0.4 × 5 = 6,
        // and without a controller 4.
        var power = PlayerController.Instance != null ? PlayerController.Instance.levelBull : 0;
        PoolUtils.Spawn<BulletController>("BullPlayer", Transform.Position + new Vector2(0, 0.5f)).setBullMini(DroneShots.Index(DroneShot.Sparrow, 0),
            Box, Damage + PerLevel * power, Fast, null, 0, 0);
    }
}
