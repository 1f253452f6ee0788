namespace Torvane;

/// <summary>
/// Plays by itself: keeps below its target, collects, and gets out of the way of all that could hit it. It steers the ship as a finger would, at
/// the speed of a quick hand, and leaves nothing to chance: the same battle makes it fly the same way.
/// </summary>
public partial class WKPlayerAI : Component
{
    const float HomeY = -4.2f, Speed = Step * Cell / Moment;
    const int Pace = 3; // frames from one decision to the next

    public static WKPlayerAI instance;

    /// <summary>Its pick of cards is on the way.</summary>
    public bool isChoosingCard;

    static ShipModel Flown => ShipModel.Of(PlayerController.Instance.typeBull + 1);

    bool IsRamming => target is { Host.Active: true, hp: > 0 } && Flown?.Station(target) != null;

    readonly List<Hit> near = [];
    Vector2 way; // the way that it has chosen last, in units a second

    /// <summary>It is there, and plays.</summary>
    public static bool isEnabled => instance != null && instance.Running;

    /// <summary>Lets it play, or gives the ship back.</summary>
    public static void Switch(bool on)
    {
        if (instance != null)
            instance.On = on;
        else if (on)
            new SceneObject("WKPlayerAI") { new WKPlayerAI() }.Place();
    }

    /// <summary>The roguelite mode has dealt cards: it takes the first.</summary>
    public void OnRavUSetCard()
    {
        if (!Running || isChoosingCard)
            return;
        isChoosingCard = true;
        Run(ChooseCard());
    }

    /// <summary>What it has seen of the last wave means nothing for the next.</summary>
    public void OnNextWave()
    {
        seen.Clear();
        spared.Clear();
    }

    protected override void OnWake() => instance = this;

    protected override void OnFrame()
    {
        var weapon = PlayerController.Instance;
        if (!GameManager.isPlaying || weapon == null || Player.Instance is not { IsDeath: false } ship
            || GameManager.Instance.countMove != ShipFlight.InPlay || Time.Delta == 0)
            return;
        var from = ship.Transform.Position;
        if (Time.Frame % Pace == 0)
        {
            Look(from);
            if (IsRamming)
                dangers.Clear();
            way = Choose(from, Goal(from), out var isTrapped);
            if (isTrapped)
                UseBooster();
            if (target is { Host.Active: true, hp: > 0 })
                Flown?.Act(target);
        }
        weapon.Move(way * Time.Delta);
    }

    static IEnumerator<Wait> ChooseCard()
    {
        const float Spin = 1.5f;
        yield return Wait.Real(Spin);
        if (UIRaduvizoZGameplay.instance is { IsShowingCards: true } screen)
            screen.OnChooseCard(screen.Cards[0].Skill);
    }

    /// <summary>Where it would like to be: at a pickup that it can reach, else below an enemy.</summary>
    Vector2 Goal(Vector2 from)
    {
        Vector2 below = new(Math.Clamp(AimX(from), -3.3f, 3.3f), HomeY);
        return IsRamming ? Flown.Station(target).Value : BestPickup(from) ?? below;
    }

    static Vector2? BestPickup(Vector2 from)
    {
        const float Fall = 2, HighestY = 2.5f;
        Vector2? best = null;
        var bestWorth = 0f;
        foreach (var pickup in GameManager.Instance.droppingBonuses)
        {
            var at = pickup.Transform.Position;
            var time = Vector2.Distance(at, from) / Speed;
            at.Y -= Fall * time;
            if (at.Y is < -PlayerController.MAX_MOVE_Y or > HighestY)
                continue;
            var worth = Worth(pickup) / (0.3f + time);
            if (worth <= bestWorth)
                continue;
            (best, bestWorth) = (at, worth);
        }
        return best;
    }

    static float Worth(SceneObject pickup)
    {
        const float Low = 0.3f, High = 3;
        if (pickup.Get<BonusController>() is not { } bonus)
            return pickup.Get<ItemGoldDrop>() != null ? Low : 1;
        var flown = PlayerController.Instance.typeBull;
        return !BonusController.IsShip(bonus.type) ? High
            : bonus.type > flown || BonusController.GetTargetOwnedMergeShip([flown, bonus.type]) > flown ? 1 : 0;
    }

    /// <summary>No way is free: what the player would press now.</summary>
    static void UseBooster()
    {
        if (GameManager.Instance.hud is not { } hud || !GameManager.Instance.Mode.HasBoosters || ItemManager.isInvi)
            return;
        if (ItemManager.activeInvi)
            hud.OnClickShield();
        else if (ItemManager.activeBoom)
            hud.OnClickBomb();
    }
}
