/*
 * Lets the player choose one of three wings by catching its present. Active gives each GiftDrop a
 * different wing, puts it above the field and wakes it; from then on the gift falls and looks for
 * the ship by itself. A gift that reaches the ship calls Catch on its trap, which hides the
 * others, hands the wing on, and may add a bonus for certain ships in costume. The activated flag
 * lets only one wing through for each call of Active.
 */
using System.Globalization;

namespace Torvane;

/// <summary>What a caught gift brings beside its wing.</summary>
public enum BonusDrop { POWER, SHIELD, BOMB, GOLDEN_SHIP }

/// <summary>Presents fall, each with another wing on it. The first one that the ship catches attacks the opponents as that wing would.</summary>
public sealed class TrapChristmasGift : Component
{
    const int Gifts = 3;
    const float Above = 7.5f, Apart = 2.2f;

    /// <summary>
    /// Each wing here needs a PvpAttack of the type Wing, for SetRandomWing takes its picture from
    /// there. There must be at least as many wings as gifts, as each gift takes one out of the
    /// copy.
    /// </summary>
    static readonly int[] randomPool = [6, 8, 14, 16, 18, SuperWings.Lover, SuperWings.Summer, SuperWings.Liberty, SuperWings.Dragon];

    public GiftDrop[] giftDrops = [];

    /// <summary>One of those that fall has been caught.</summary>
    public bool activated;

    public void Active(bool bonus)
    {
        activated = false;
        List<int> tempPool = [.. randomPool];
        for (var i = 0; i < giftDrops.Length; i++)
        {
            var pick = Rand.Range(0, tempPool.Count);
            giftDrops[i].SetRandomWing(tempPool[pick]);
            // Taken out of the copy only, so no two gifts bring the same wing and the next call
            // draws from the full pool.
            tempPool.RemoveAt(pick);
            giftDrops[i].Transform.Position = new(Apart * (i - 1), Above);
            giftDrops[i].Host.SetActive(true);
        }
    }

    public void Catch(int wing)
    {
        UIRewardAll.Vibrate(1);
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        Player.Instance.SpawEffectTakeBonus();
        // A second catch still gets its sound and effect, but neither a wing nor a bonus.
        if (activated)
            return;
        activated = true;
        foreach (var gift in giftDrops)
            gift.Host.SetActive(false);
        // Where attacks are sent, the wing's number goes out as an event of the local player.
        // Elsewhere the wing is played here, and only while the Christmas wing is being tried.
        if (BattleMode.Current.SendsAttacks)
            PvPGameManager.localPlayerData?.AddCustomEvent(PvPPlayerData.CustomEventId.OnGWActivate, wing.ToString(CultureInfo.InvariantCulture));
        else if (ItemManager.wingTryNow == SuperWings.Christmas)
            TrapManager.instance.TryWing(wing);
        if (PlayerController.Instance is { typeBull: Ship10 or Ship15 } ship
            && Player.Instance.IsEquippedCostume(ship.typeBull + 1, ShipCostume.CHRISTMAS24, true))
            GiveBonus(ship);
    }

    static void GiveBonus(PlayerController ship)
    {
        const float Protects = 6;
        // The number drawn is cast to BonusDrop, so the rates have to stand in the order of that
        // enum: POWER first, GOLDEN_SHIP last.
        switch ((BonusDrop)Utilities.WheelRandom(PvpConfig.instance.bnsRates))
        {
            case BonusDrop.POWER:
                ship.LevelBullUp(1);
                break;
            case BonusDrop.SHIELD:
                Player.Instance.ActiveChickenWingShield(Protects);
                break;
            case BonusDrop.BOMB:
                ItemInGamePlay.Instance?.BoomClick(false, true);
                break;
            case BonusDrop.GOLDEN_SHIP:
                UIGameplay.instance?.ForceGoldenShip();
                break;
        }
    }

    [Template("Traps/TrapChristmasGift")]
    static SceneObject Build()
    {
        var trap = new TrapChristmasGift { giftDrops = [.. Enumerable.Range(0, Gifts).Select(static _ => new GiftDrop())] };
        // A gift reports to its trap when caught, and so needs this link before it can fall.
        foreach (var gift in trap.giftDrops)
            gift.trap = trap;
        return new("TrapChristmasGift")
        {
            trap,
            trap.giftDrops.Select(static gift => new SceneObject("Gift", active: false)
            {
                gift, new SpriteRenderer("rivals/traps/present") { Size = new(1), Order = 41 },
                new SceneObject("Wing", at: new(0, 0.85f)) { (gift.wingsRenderer = new("rivals/attacks/shield") { Size = new(0.7f), Order = 42 }) },
            }),
        };
    }
}

/// <summary>
/// One present, asleep until its trap wakes it. It has no collider and measures its distance to the
/// ship in each physics step.
/// </summary>
public sealed class GiftDrop : Component
{
    /// <summary>
    /// Compared with a squared distance, which saves the root: 0.3 means about 0.55 units.
    /// </summary>
    const float sqrTakeDistance = 0.3f, Bottom = -10;

    public TrapChristmasGift trap;
    public SpriteRenderer wingsRenderer;
    public int wingDrop;

    public void SetRandomWing(int wing)
    {
        wingDrop = wing;
        wingsRenderer.Picture = Atlas.Load("rivals/attacks/" + PvpAttack.Of(PvpAttackType.Wing, wing).Picture);
    }

    protected override void OnPhysicsStep()
    {
        // fallSpd is a way for each physics step, not for each second. At 0.05 the fall from 7.5
        // to -10 takes 350 steps.
        Transform.Position -= new Vector2(0, PvpConfig.instance.fallSpd);
        if (Transform.Position.Y <= Bottom)
            Host.SetActive(false);
        else if (Player.Instance is { isDie: false } ship && Vector2.DistanceSquared(ship.Transform.Position, Transform.Position) <= sqrTakeDistance)
        {
            Host.SetActive(false);
            trap.Catch(wingDrop);
        }
    }
}
