namespace Torvane;

/// <summary>The traps of late levels: from time to time one comes, of another kind than the last.</summary>
public partial class TrapManager
{
    public const int FirstLevel = 149, FirstEventLevel = 11;
    const int LastEventWave = 7;

    public TrapBlackHole trapBlackHole;
    public TrapPoisonArena trapPoison;
    public TrapRocket trapRocket;
    public TrapTotemArena trapTotem;
    public TrapWebSpider trapWeb;
    public TrapGhostFly trapGhost;
    public TrapWallArena trapWall;
    public TrapLaserArena trapLaser;
    public TrapGift trapGift;

    public int randomTrap, currentTrap, maxTrapEnable;
    public float timeNext;

    Action[] levelTraps;

    /// <summary>In the order in which the levels bring them.</summary>
    Action[] LevelTraps => levelTraps ??=
    [
        () => trapExplose.Active(), () => trapBlackHole.Active(), () => trapPoison.Active(), () => trapRocket.Active(0), () => trapTotem.Active(4),
        () => trapWeb.Active(), () => trapGhost.Active(3), () => trapWall.Active(), () => trapLaser.Active(6), () => trapGift.Active(4),
    ];

    static GameManager Battle => GameManager.Instance;

    public static int EventLevel => DecodeData.Get("Level" + GAMESTATE.version, 1);

    public static bool IsLevelBoss => GameManager.levelScene % LevelManager.BossEvery == 0;

    /// <summary>The player's gear may let him slip past a trap.</summary>
    public bool CheckTrapAvoid() => Battle.mod_TrapAvoidChance.Check();

    public void ActiveInCampaign() => Run(Loop(static () => new(35, 50), static () => (int)((GameManager.levelScene - FirstLevel + 1) / 5f) + 3));

    public void ActiveInDroneMission() => Run(Loop(static () => new(20, 30 - ItemManager.levelDroneSpecial), static () => ItemManager.levelDroneSpecial + 5));

    public void ActiveInEvent() =>
        Run(Loop(static () => new(40, 60), static () => EventLevel - 7,
            static () => LevelManager.instanceExists && LevelManager.Instance.coutWave > LastEventWave));

    public void ActiveInMiniBoss() => Run(Loop(static () => new(30, 50), static () => ItemManager.GetMiniBossStage() + 2));

    public void StopAll() => HaltAll();

    /// <summary>Sets off one kind by its number; nothing for one that there is not.</summary>
    public void ActiveTrap(int kind)
    {
        if (kind >= 0 && kind < LevelTraps.Length)
            LevelTraps[kind]();
    }

    void StartLevelTraps()
    {
        if (Battle != null)
            Battle.Mode.StartTraps(this);
    }

    IEnumerator<Wait> Loop(Func<FloatRange> interval, Func<int> kinds, Func<bool> isOver = null)
    {
        do
        {
            timeNext = interval().GetRandomWithin();
            maxTrapEnable = Math.Min(kinds(), LevelTraps.Length);
            if (maxTrapEnable < 2) // early levels of a daily challenge: none could follow the last
                yield break;
            do
                randomTrap = Rand.Range(0, maxTrapEnable);
            while (randomTrap == currentTrap);
            yield return timeNext;
            if (!CheckTrapAvoid())
            {
                SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
                ActiveTrap(randomTrap);
            }
            currentTrap = randomTrap;
        }
        while (isOver?.Invoke() != true);
    }
}
