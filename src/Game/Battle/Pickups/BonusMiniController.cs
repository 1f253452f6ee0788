namespace Torvane;

/// <summary>A pickup that calls one of the player's drones.</summary>
public sealed class BonusMiniController : FallingPickup
{
    const int MatchEvent = 100, DroneWithWings = 7;

    /// <summary>The drones that this battle has given already, counted from 0.</summary>
    public static readonly List<int> ClaimedMiniIndex = [];

    public SpriteRenderer sprBonusMini;
    public int type;                              // the drone, from 0

    public void SetType(int type)
    {
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Drop, type + MatchEvent);
        this.type = type;
        sprBonusMini.Picture = MiniShipController.PictureOf(type + 1, ItemManager.indexSkinDrone[type]);
    }

    /// <summary>Calls a drone, or lets one that flies already stay longer.</summary>
    /// <param name="type">Counted from 0.</param>
    public static void ShowDrone(int type)
    {
        ClaimedMiniIndex.AddDistinct(type);
        var number = type + 1;
        if (MiniShipManager.Drone(number) is not { } drone)
            return;
        if (drone.Host.Active)
        {
            drone.timeLife = drone.CalculatorDroneTime();
            return;
        }
        DroneSkinPVPHandler.Instance.SendPVPDroneSkinEvent(number, ItemManager.indexSkinDrone[type], ItemManager.GetDroneUnlockEvolve(number));
        SoundManager.Instance.PlaySoundFx("DroneSpawn1", MiniShipController.shotVolume);
        drone.Host.SetActive(true);
        if (number == DroneWithWings)
            ((Medic)drone).ShowWings();
        drone.posOrder = FreeSlot(number);
        if (drone.posOrder == 1)
            Battle.miniLeft = number;
        else
            Battle.miniRight = number;
    }

    protected override void OnBegin()
    {
        if (!BattleMode.Current.HasDrones)
            PoolUtils.Despawn(Transform, true);
    }

    protected override void Take()
    {
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Pick_Up, type + MatchEvent);
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_COIN);
        ShowDrone(type);
        Player.Instance.fxTakeBonus?.Restart();
        PoolUtils.Despawn(Transform, true);
        Battle.ExpertItem_OnConditionTriggered(ExpertItem_ConditionId.OnDroneTake);
    }

    /// <summary>With both taken, the newcomer sends a lesser drone away; among better ones they take turns. The one that a mission is about stays.</summary>
    static int FreeSlot(int number)
    {
        if (Battle.miniLeft == 0)
            return 1;
        if (Battle.miniRight == 0)
            return 2;
        var isLeft = Battle.miniLeft != BattleMode.Current.OwnDrone
            && (number > Battle.miniLeft || number <= Battle.miniRight && Battle.replaceTurn == 0);
        MiniShipManager.Drone(isLeft ? Battle.miniLeft : Battle.miniRight)?.Host.SetActive(false);
        Battle.replaceTurn = isLeft ? 1 : 0;
        return isLeft ? 1 : 2;
    }
}
