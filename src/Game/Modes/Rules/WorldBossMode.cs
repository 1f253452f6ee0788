/*
 * Runs a battle against one boss without waves: LoadLevel makes the boss, and ShowFirstWave stays
 * empty. Furnish sets the limit of the clock. Leaving goes through OutOfTime of the GameManager,
 * while EndsItself shows the result on its own and returns true for win and loss alike.
 */
namespace Torvane;

/// <summary>The boss that all players wear down together, for as long as the clock lasts.</summary>
sealed class WorldBossMode() : BattleMode(GamePlayMode.BossWorld, "BossWorldPlay", "LoadingBossWorld")
{
    const int Seconds = 600;

    public override void Furnish(UIGameplay screen, GameManager battle) => battle.timeController.limit = Seconds;

    public override IEnumerable<SceneObject> Parts() => [DameInTurn.Make().Host, OpeningBubble.Make()];

    public override int BackButton => EventBackButton.WorldBossBattle;

    public override bool NeedsWaves => false;

    public override string Place => WorldBosses.Name;

    public override Region Region => WorldBosses.Region;

    public override void LoadLevel(GameManager battle)
    {
        // Whoever came here without asking how it stands finds it fresh.
        if (GAMESTATE.bossWorld.startHp == 0)
            (GAMESTATE.bossWorld.startHp, GAMESTATE.bossWorld.currHp) = (30_000_000, 30_000_000);
        // Made only after the health is filled in, so that startHp is no longer zero when the boss
        // appears.
        Content.Load(WorldBosses.Slot).Make();
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override void Announce(WaveDisplay banners) => SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_BOSS_WORLD);

    public override int Revives => 0;

    public override bool EndsItself(bool isWon)
    {
        GameManager.Instance.checkGameOver = true;
        UIGameplay.instance.HideUiObj();
        // A loss sets the flag; a win leaves it as it was and never clears it.
        ItemManager.statusFirstGame |= !isWon;
        EndBossWorld.Of(isWon).Show(isWon);
        return true;
    }

    public override int CoinsOfKill => 0;

    public override bool HasQuestItems => false;

    public override bool CountsWhenLeft => true;

    /// <summary>
    /// Bound to the GameManager present when WayOut is read, so one must exist by then.
    /// </summary>
    public override Action WayOut => GameManager.Instance.OutOfTime;

    public override string FirstPlayKey => GAMESTATE.FIRST_PLAY_BOSSWORLD;

    public override IEnumerable<string> MadeAhead => [];

    public override bool EndsWithBoss => true;

    public override float SweepShare => 0;

    public override void HelpAgainst(Enemy boss, int roll, int second) => boss.DropHelp(roll, second);

    public override bool SharesBoss => true;

    public override string Music => GAMESTATE.MUSIC_BOSS_WORLD;
}
