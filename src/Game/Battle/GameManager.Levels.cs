/*
 * Starts the content of a battle: LoadLevel tests the mode flags in a fixed order, and the first
 * match decides what is loaded. Special, event, hero and daily battles build a path for MakeLevel,
 * which looks only in LevelContent. Bosses and campaign levels go through FindLevel, which falls
 * back to a bundle and may therefore finish later. The world and clan bosses already stand in the
 * scene and are only switched on. Endless runs wait in a coroutine and then hand over to
 * LevelManager. Content that cannot be found ends in LeaveMissingLevel.
 */
namespace Torvane;

/// <summary>The level that a battle plays: which content its mode loads, and what is told of it.</summary>
public partial class GameManager
{
    /// <summary>
    /// The trap limit is inclusive and holds for the campaign only: level 148 loads without traps,
    /// level 149 with them.
    /// </summary>
    const int FirstLevelWithTraps = 149, EndlessLives = 3;
    const string BossFolder = "DataBossCampaign/";

    // The world boss's two shapes and the clan boss stand in their scenes.
    public SceneObject boss1, boss2, clanBoss;
    public WKBossController clanBossController;
    public SceneObject fxSpecialMode, fxSpecialSkin;

    /// <summary>
    /// OnBegin calls this after it has zeroed countSave, so that a resumed endless run can put its
    /// own count back. Special mode is tested before the scene's flags and wins over them.
    /// </summary>
    public void LoadLevel()
    {
        if (WKBossTest.instance != null)
            return;
        if (ItemManager.isSpecialMode)
        {
            if (!ItemManager.isSpecialDrone)
                LoadSpecialLevel();
            else
            {
                // The traps must be switched on here, since the campaign's level limit below is
                // not reached from this branch.
                ShowTraps();
                LoadDroneSpecial();
            }
        }
        else if (bossCampaign)
            LoadBossLevel();
        else if (endless)
            StartEndlessRun();
        else if (isEvent)
        {
            LoadEventLevel();
            ShowTraps();
        }
        else if (isBossWorld)
            LoadBossWorld();
        else if (isClanBoss)
            LoadClanBoss();
        else if (isHellMode)
            LoadHellMode();
        else if (isTerra)
            LoadTerraMode();
        else if (isBiotox)
            LoadBiotoxMode();
        else if (isHydron)
            LoadHydronMode();
        else if (isVoid)
            LoadVoidMode();
        else if (isHellion)
            LoadHellionMode();
        else if (isDailyChallenge)
            LoadDailyChallenge();
        else if (!LevelManager.instanceExists)
        {
            // Reached only when no other mode matched and the scene has no LevelManager yet; a
            // scene that brings its own gets no second level.
            if (levelScene >= FirstLevelWithTraps && isCampaign)
                ShowTraps();
            LoadCampainLevel();
        }
    }

    public void LoadSpecialLevel()
    {
        var effect = ItemManager.isSpecialSkin ? fxSpecialSkin : fxSpecialMode;
        if (effect != null)
            effect.SetActive(true);
        MakeLevel("LevelSpecial" + ItemManager.levelSpecial, ModePlay.SpecialMode, ItemManager.levelSpecial);
    }

    public void LoadDroneSpecial()
    {
        // The gold counter is static and outlives the scene, so without this the gold of an
        // earlier battle would be carried in.
        goldMake = 0;
        MakeLevel("DataDroneSpecial/Level" + ItemManager.levelDroneSpecial, ModePlay.Event, ItemManager.levelDroneSpecial);
    }

    public void LoadEventLevel()
    {
        goldMake = 0;
        Log.Info("levelScene:" + levelScene);
        MakeLevel("DataEvent/Level" + levelScene, ModePlay.Event, levelScene);
    }

    /// <summary>
    /// The hero modes and this one report under the same ModePlay, so each adds its own offset to
    /// the level. Level 3 is reported as 3 for Terra, 13 for Hydron, 23 for Hellion, 33 for Biotox,
    /// 43 for Void and 53 here. The numbers stay distinct only while a mode has no more than ten
    /// levels.
    /// </summary>
    public void LoadHellMode() => MakeLevel("DataLevelHell/LevelHell" + levelScene, ModePlay.HeroMode, levelScene + 50);

    public void LoadTerraMode() => MakeLevel("DataLevelTerra/Terra" + levelScene, ModePlay.HeroMode, levelScene);

    public void LoadHydronMode() => MakeLevel("DataLevelHydron/Hydron" + levelScene, ModePlay.HeroMode, levelScene + 10);

    public void LoadHellionMode() => MakeLevel("DataLevelHellion/Hellion" + levelScene, ModePlay.HeroMode, levelScene + 20);

    public void LoadBiotoxMode() => MakeLevel("DataLevelBiotox/Biotox" + levelScene, ModePlay.HeroMode, levelScene + 30);

    public void LoadVoidMode() => MakeLevel("DataLevelVoid/Void" + levelScene, ModePlay.HeroMode, levelScene + 40);

    public void LoadBossWorld()
    {
        // Type 0 shows the first shape and any other value the second, so exactly one of them is
        // active.
        var isSecond = GAMESTATE.bossWorld.bossType != 0;
        boss1.SetActive(!isSecond);
        boss2.SetActive(isSecond);
    }

    public void LoadClanBoss()
    {
        clanBoss.SetActive(true);
        // The starting health comes in parts and is summed into one total, while the current
        // health is passed as it is.
        clanBossController.Multi_SetBossHP(GAMESTATE.clanBoss.startHp.Sum(), GAMESTATE.clanBoss.currHp);
    }

    public void LoadBossLevel()
    {
        var bossId = $"LevelBoss{levelScene}-{difficultLevelBoss}";
        // The replacement has to come before FindLevel, because both the path and the bundle's
        // asset name are built from the id.
        if (WKDebugHotkey.instance != null)
            bossId = WKDebugHotkey.instance.ChooseBossId(bossId);
        FindLevel(BossFolder + bossId, bossId, _LoadBossLevel);
    }

    /// <summary>A boss of the first variant takes its strength from the remote tuning of its level.</summary>
    public void _LoadBossLevel(Template template)
    {
        var boss = template.Make();
        const string Prefix = "LevelBoss";
        // For "LevelBoss12-1" the dash is at 11, the text after it is "1" and the text between
        // prefix and dash gives level 12, so the tuning of boss 12 applies. "LevelBoss12-2" fails
        // the comparison and keeps the strength of its template, as does a level without tuning.
        var dash = template.Name.IndexOf('-');
        if (template.Name.StartsWith(Prefix, StringComparison.Ordinal) && dash > 0 && template.Name[(dash + 1)..] == "1"
            && int.TryParse(template.Name[Prefix.Length..dash], out var level) && CampaignConfig.instance.GetBoss(level) is { } tuning)
            LevelManager.SetBossHP(boss, 0, tuning.bsm, false, tuning.hpm, tuning.asm, tuning.bnm, tuning.adm);
        if (WKDebugHotkey.instance != null)
            WKDebugHotkey.instance.OnFinishBossLoad(boss);
        AnalysticManager.PlayMode(ModePlay.BossMode, levelScene);
    }

    public void LoadDailyChallenge()
    {
        if (UIGameplay.instance != null && UIGameplay.instance.txtRemainingTime != null)
            UIGameplay.instance.txtRemainingTime.Transform.Parent.Host.SetActive(true);
        if (ItemManager.typeChallenge != TypeChallenge.Gold)
        {
            // The flag is kept per challenge type and only read here. While it is 0 the wave is
            // drawn from a fixed range; afterwards ItemManager chooses it.
            var isFirst = WKEncryptedData.GetInt("FirstTimeDrop" + ItemManager.typeChallenge) == 0;
            var wave = isFirst ? Rand.Range(1, 3) : ItemManager.ChoseRewardWaveDaiyChalenge();
            ItemManager.listLuckWave.Add(wave);
            Log.Info("Lucky Wave===============" + wave);
        }
        // All challenge types share one level, so the type is reported in place of a level number.
        MakeLevel("LevelDailyChallenge", ModePlay.DailyChalenge, (int)ItemManager.typeChallenge);
    }

    public void LoadCampainLevel()
    {
        if (!GameContext.Instance.isTutorial)
            FindLevel("Level" + levelScene, "Level" + levelScene, _LoadCampainLevel);
    }

    public void _LoadCampainLevel(Template template)
    {
        template.Make();
        AnalysticManager.PlayMode(ModePlay.Camgpaign, levelScene);
    }

    /// <summary>Without its level a battle would never end, so it is left again.</summary>
    public void LeaveMissingLevel()
    {
        ToastManager.Show(Text("msg_start_game_failed"), 2);
        WaitScene.LoadScene("ChoseLevel");
    }

    /// <summary>
    /// Survival is tested first, then the tournament, so neither takes its lives from a saved run.
    /// </summary>
    void StartEndlessRun()
    {
        if (survival)
            endlessLife = 1;
        else if (isTournament)
        {
            AchivermentManager.timeJoinTournament++;
            AchivermentManager.Instance.UpdateData();
            endlessLife = EndlessLives;
        }
        else if (HasSavedRun)
        {
            endlessLife = WKEncryptedData.GetInt("SaveLife");
            countSave = WKEncryptedData.GetInt("CountSaveMe");
        }
        else
        {
            endlessLife = EndlessLives;
            countSave = 0;
        }
        if (groupLife != null)
            groupLife.UpdateLife(endlessLife);
        // The coroutine yields its delay before it starts anything, so the wave index reported
        // next is the one from before the start.
        Run(LoadEndlessLevel(1));
        AnalysticManager.PlayMode(ModePlay.EndLess, EndlessLevelGenerator.Instance.waveIndex);
    }

    IEnumerator<Wait> LoadEndlessLevel(float delay)
    {
        yield return delay;
        difficultLevelCampaign = 0;
        // The LevelManager may be gone after the delay, for instance when the scene was left
        // meanwhile.
        if (!LevelManager.instanceExists)
            yield break;
        // The saved flag is read a second time here, so it must stay set during the delay; cleared
        // earlier, the restored lives would go with a fresh run. It is cleared before resuming, so
        // the same save is not resumed twice. A tournament leaves the save untouched.
        if (!isTournament && HasSavedRun)
        {
            UpdateSaveEndlessState();
            WKEncryptedData.SetInt("SaveGameNew", 0);
            LevelManager.Instance.StartLastEndless();
            yield break;
        }
        if (!isTournament && WKEncryptedData.GetInt("SaveTypeShip") == 9)
            WKEncryptedData.SetInt("StateGun10Endless", 1);
        LevelManager.Instance.StartEndless();
    }

    static bool HasSavedRun => WKEncryptedData.GetInt("SaveGameNew") != 0;

    /// <summary>
    /// The mode is reported only once the level is made; a missing path is logged and the battle
    /// left.
    /// </summary>
    void MakeLevel(string path, ModePlay mode, int level)
    {
        if (LevelContent.Find(path) is not { } template)
        {
            Log.Error($"Data not exist: \"{path}\"");
            LeaveMissingLevel();
            return;
        }
        template.Make();
        AnalysticManager.PlayMode(mode, level);
    }

    /// <summary>Campaign levels and bosses may also come in bundles.</summary>
    void FindLevel(string path, string bundleAsset, Action<Template> load)
    {
        // Content found here is loaded before the method returns, but a bundle answers through the
        // callback, so callers must put whatever needs the level into load.
        if (LevelContent.Find(path) is { } template)
            load(template);
        else
            LevelContent.FindInBundle(bundleAsset, levelScene, found =>
            {
                if (found != null)
                    load(found);
                else
                {
                    Log.Error($"The level \"{path}\" is missing.");
                    LeaveMissingLevel();
                }
            });
    }

    void ShowTraps()
    {
        if (trapManager != null)
            trapManager.Host.SetActive(true);
    }
}
