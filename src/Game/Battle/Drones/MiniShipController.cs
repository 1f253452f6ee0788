namespace Torvane;

/// <summary>
/// A drone that flies beside the ship for a while and fires in a way of its own. One of each kind waits in the battle, hidden until it is
/// called. This file holds its life and its way; how strong it is stands in a file of its own, how it fires in the class of each drone.
/// </summary>
public abstract partial class MiniShipController : Component
{
    public const float shotVolume = 0.5f;

    const float Always = 1_000_000, FlyAwayTime = 2, Gone = 10;
    const float Near = 1.1f, Far = 1.85f;         // its places beside the ship
    const float NoRoomBeyond = 2.5f;              // there it changes to the ship's other side
    const float SpeedMove = 0.15f;                // of the way that is left, in each frame

    // What it is.
    public int typeMiniShip;                      // from 1
    public float ahead;                           // of the ship's middle
    public Transform imgTimeLife;

    // Its present life.
    public int posOrder;                          // 0 none, 1 on the left, 2 on the right
    public float timeLife, timeCurrent;           // seconds left, and in all

    Vector2 savePosition;
    float sec;
    bool isFly, isSound;

    protected static GameManager Battle => GameManager.Instance;

    static Player Ship => Player.Instance;

    protected override void OnEnabled()
    {
        isSound = isFly = false;
        sec = 0;
        savePosition = Transform.LocalPosition;
        evolveLevel = ItemManager.GetDroneUnlockEvolve(typeMiniShip);
        levelPower = FindPower();
        ApplySkin(ItemManager.indexSkinDrone[typeMiniShip - 1]);
        timeLife = CalculatorDroneTime();
        if (BattleMode.Current.IsTrial && typeMiniShip == ItemManager.miniShipTryNow)
        {
            Battle.miniLeft = typeMiniShip;
            timeLife = timeCurrent = Always;
        }
        CheckState();
    }

    protected override void OnDisabled()
    {
        Transform.LocalPosition = savePosition;
        LeaveSlot();
    }

    protected override void OnFrame()
    {
        timeLife -= Time.Delta;
        if (timeLife <= 0 || Ship != null && Ship.isDie)
        {
            if (!isSound)
                SoundManager.Instance.PlaySoundFx("Drone Despawn", shotVolume);
            isSound = true;
            Expire();
            return;
        }
        imgTimeLife.LocalScale = new(Math.Clamp(timeLife / timeCurrent, 0, 1), 1);
        if (GameManager.state == GameManager.State.GameOver)
        {
            if (!isFly)
                FlyAway();
            return;
        }
        Follow();
        sec += Time.Delta;
        if (!GameManager.IsUndecided || sec < shootDelay)
            return;
        sec = 0;
        Run(Fire());
    }

    /// <summary>How long it will stay; its bar is full then. Called again, it begins anew.</summary>
    public float CalculatorDroneTime()
    {
        const int TimePilots = 7;
        if (BattleMode.Current.KeepsDrones || BattleMode.Current.OwnDrone == typeMiniShip)
            return timeCurrent = Always;
        float life = SyncDataUtil.LIFE_TIME_MINI;
        if (!ItemManager.isPvpFullSkill)
            life += (Battle != null ? Battle.talentDroneTimeValue : 0) + PilotManager.pilotIndex[TimePilots] + GetDroneEvolveBonusTime(evolveLevel);
        if (BattleMode.Current.HasRivals)
            life += TechManager.GetTechStat(TechID.MAINTAIN_ATTACK) * SyncDataUtil.LIFE_TIME_MINI * 0.01f;
        return timeCurrent = Rounded(life);
    }

    protected virtual float Rounded(float life) => life;

    /// <summary>It goes out in a flash.</summary>
    protected virtual void Expire()
    {
        BulletController.SpawnImpact("EffHitBull10", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        BulletController.SpawnImpact("EffHitBull7", Transform.Position, 0, ImpactType.BulletImpact, true, 1);
        Host.SetActive(false);
    }

    protected void LeaveSlot()
    {
        if (Battle == null)
            return;
        if (posOrder == 1)
            Battle.miniLeft = 0;
        else if (posOrder == 2)
            Battle.miniRight = 0;
        posOrder = 0;
        if (Battle.miniLeft == 0 && Battle.miniRight == 0)
            Battle.replaceTurn = 0;
    }

    /// <summary>The battle is lost.</summary>
    void FlyAway()
    {
        isFly = true;
        Transform.MoveYTo(Gone, FlyAwayTime).With(Ease.InQuad).Then(() => Host.SetActive(false));
    }

    void Follow()
    {
        if (posOrder == 0 || Ship == null)
            return;
        var ship = Ship.Transform.Position;
        var own = posOrder == 1 ? -1 : 1;
        var isCrowded = own * ship.X > NoRoomBeyond;
        var isTaken = isCrowded && (posOrder == 1 ? Battle.miniRight : Battle.miniLeft) != 0;
        var place = ship + new Vector2((isCrowded ? -own : own) * (isTaken ? Far : Near), ahead);
        Transform.Position += (place - Transform.Position) * SpeedMove;
    }
}
