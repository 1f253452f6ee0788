/*
 * Plays one event level from the list in LevelManager.levelEvent, whose last entry is the boss and
 * whose others name campaign waves. LoadLevel makes the level, LoadWaves queues the list, and
 * ShowWave adds the boss's banner on the last wave. SettleWin stores progress and hands out the
 * booster that ShowPrizes later displays. Progress is kept under keys that end in
 * GAMESTATE.version, so each version of the event counts for itself.
 */
namespace Torvane;

/// <summary>A level of the running event: waves of the campaign, and a boss at the end.</summary>
sealed class EventMode() : BattleMode(GamePlayMode.Event, "LevelEvent", "LoadingEvent")
{
    const int FirstWithBooster = 10, LastLevel = 20;

    public override int BackButton => EventBackButton.EventBattle;

    public override bool HasBoosters => PlayerController.minEventLevelItemUse < DecodeData.Get("Level" + GAMESTATE.version);

    public override void LoadLevel(GameManager battle)
    {
        GameManager.goldMake = 0;
        Log.Info("levelScene:" + GameManager.levelScene);
        battle.MakeLevel("DataEvent/Level" + GameManager.levelScene, ModePlay.Event, GameManager.levelScene);
        battle.ShowTraps();
    }

    public override void LoadWaves(LevelManager waves)
    {
        // Stops one short of waveLength because the last entry is the boss. Waves count from 1,
        // the list from 0.
        for (var wave = 1; wave < waves.waveLength; wave++)
            waves.HandleLoadLevel("Level" + waves.levelEvent[wave - 1], false);
        var boss = int.Parse(waves.levelEvent[waves.waveLength - 1]);
        // A boss above 99 has strength 1 only: entry 40 loads 40-3, 76 loads 76-2 and 100 loads
        // 100-1. An entry that isn't a whole number makes int.Parse throw.
        waves.HandleLoadLevel($"{LevelManager.Bosses}{boss}-{(boss > 99 ? 1 : StrengthOf(boss))}", true);
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.CheckChangeBackgroundMusic();
        waves.Assign();
        if (waves.coutWave != waves.waveLength)
            return;
        var boss = int.Parse(waves.levelEvent[waves.waveIndex]);
        NameBossView.Instance.Show(boss / LevelManager.BossEvery, StrengthOf(boss), -1);
    }

    public override void Announce(WaveDisplay banners) => banners.ShowLevelMode(Kind, GameManager.levelScene, 0);

    public override (string, string)? TitleOf(int level, int difficulty) => (Text("txt_event"), Text("title_level_with_value", level));

    public override int ReviveGold => Torvane.ReviveGold.EventReviveGold(GameManager.levelScene);

    public override bool SettleWin(GameManager battle)
    {
        var level = GameManager.levelScene;
        string next = "Level" + GAMESTATE.version, all = "PassAll" + GAMESTATE.version;
        if (level != LastLevel)
        {
            // Only a win at or beyond the stored level pays a letter. With 7 stored, winning level
            // 7 stores 8, while winning level 5 again changes nothing.
            if (level >= DecodeData.Get(next))
            {
                NewbieEventManager.ShowRandomLetter(true, false, null);
                DecodeData.Set(next, level + 1);
            }
        }
        else if (WKEncryptedData.GetInt(all) == 0)
        {
            NewbieEventManager.ShowRandomLetter(true, false, null);
            WKEncryptedData.SetInt(all, 1);
        }
        // Unlike the letter, the booster comes with every such win: level 12 gives
        // EVENT_BOOSTER_10, level 20 gives EVENT_BOOSTER_20.
        if (level >= FirstWithBooster)
            ItemManager.AddEventBooster(level == LastLevel ? GAMESTATE.EVENT_BOOSTER_20 : GAMESTATE.EVENT_BOOSTER_10, 1);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.EventSlayer, ClanConfig.instance.escp);
        ScoreClanBigEvent.Request(200);
        ItemManager.statusFirstGame = true;
        GameManager.DropStartShipAndBoosters();
        return true;
    }

    public override void ShowPrizes()
    {
        // Repeats the thresholds of SettleWin, so a change to the booster given there must be made
        // here too, or the dialog shows the wrong prize.
        if (GameManager.levelScene >= FirstWithBooster)
            DialogEventGAme.ShowRewards(
                [new() { index = GameManager.levelScene == LastLevel ? TypeRewardAll.EVENT_BOOSTER_20 : TypeRewardAll.EVENT_BOOSTER_10, value = 1 }], false);
    }

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("Event");

    static int StrengthOf(int boss) => boss is >= 40 and <= 72 ? 3 : 2;

    public override int CoinsOfKill => 0;

    public override bool TakesStartShip => false;

    public override bool TakesPower => false;

    public override Action WayOut => static () => WaitScene.LoadScene("Event");
}
