/*
 * Turns the current mode and level into a list of built waves. PreloadLevel calls LoadWaves, which
 * makes the content paths for the mode; HandleLoadLevel or LoadHeroWave finds the template for a
 * path, and AddWave builds it. The lists levelWaveObjs and spawnEnemys run side by side, one entry
 * in each for a wave, and waveIndex later picks from them, so whatever adds to one must add to the
 * other.
 */
namespace Torvane;

/// <summary>Which waves a level has, and making them ready before the first one starts.</summary>
public partial class LevelManager
{
    /// <summary>The last wave of every so many levels is a boss.</summary>
    public const int BossEvery = 4;

    const string Bosses = "DataBossCampaign/LevelBoss";
    const float PreloadTime = 2;
    /// <summary>
    /// Mini bosses are numbered from 1 and stored after 600, so mini boss 3 has the path number
    /// 603.
    /// </summary>
    const int RaduvizoZBossEvery = 8, MiniBosses = 20, FirstMiniBoss = 600;

    /// <summary>
    /// Boss numbers in the order in which their waves were added. ShowMiniBoss reads it by
    /// waveIndex to name the boss, so it must not change after loading.
    /// </summary>
    int[] miniBossOrder = [];

    IEnumerator<Wait> PreloadLevel(float delay, Action onLoaded)
    {
        WKDebug.Log(DevId.Quessa, "PreloadLevel");
        preloadCompleted = false;
        if (delay > 0)
            yield return delay;
        if (mPlayMode == GamePlayMode.PVP && !GameContext.Instance.isTutorial && WaveDisplay.Instance != null)
            WaveDisplay.Instance.ShowLoading();
        LoadWaves();
        // Endless play ends here, with preloadCompleted still false and onLoaded not called.
        if (mPlayMode == GamePlayMode.Endless)
            yield break;
        // A bundle answers through a callback, which may come after LoadWaves has returned; the
        // pause gives such waves time to join the lists.
        yield return PreloadTime;
        preloadCompleted = true;
        onLoaded?.Invoke();
    }

    void LoadWaves()
    {
        switch (mPlayMode)
        {
            case GamePlayMode.Campaign:
                LoadCampaign();
                break;
            case GamePlayMode.Event:
                LoadEvent();
                break;
            // Covers a run of neighbouring enum values, so their order matters. The mode's name
            // becomes part of the path: level 3, wave 1 of Terra is DataLevelTerra/Terra3-1.
            case >= GamePlayMode.Terra and <= GamePlayMode.Hellion:
                for (var wave = 1; wave <= waveLength; wave++)
                    LoadHeroWave($"DataLevel{mPlayMode}/{mPlayMode}{level}-{wave}");
                break;
            case GamePlayMode.HellMode:
                for (var wave = 1; wave <= waveLength; wave++)
                    LoadHeroWave($"DataLevelHell/LevelHell{level}-{wave}");
                break;
            case GamePlayMode.DailyChallenge:
                LoadDailyChallenge();
                break;
            case GamePlayMode.MiniBoss:
                LoadMiniBosses();
                break;
            case GamePlayMode.BossRush:
                waveLength = 1;
                var boss = RushBoss;
                // Type 0 means campaign bosses, found by their level: boss 3 gives LevelBoss12-1.
                // Other types mean mini bosses: boss 3 gives LevelBoss603-1.
                HandleLoadLevel($"{Bosses}{(NewbieEventManager.bossRushType == 0 ? boss * BossEvery : boss + FirstMiniBoss)}-1", true);
                break;
            case GamePlayMode.RaduvizoZ:
                LoadRaduvizoZ();
                break;
            case GamePlayMode.Guardian:
                waveLength = 5;
                for (var wave = 1; wave <= waveLength; wave++)
                    HandleLoadLevel("LevelTestMarouk", false);
                break;
            case GamePlayMode.Video:
                waveLength = 50;
                // One campaign boss after another: wave 3 loads LevelBoss12-1.
                for (var wave = 1; wave <= waveLength; wave++)
                    HandleLoadLevel($"{Bosses}{wave * BossEvery}-1", true);
                break;
            case GamePlayMode.Endless:
            case GamePlayMode.PVP:
            case GamePlayMode.Survival:
            case GamePlayMode.Tournament:
                LoadStream();
                break;
        }
    }

    void LoadCampaign()
    {
        var isTutorial = GameContext.Instance.isTutorial;
        // Level 0 must be ruled out by itself, because 0 % 4 is 0 as well.
        var hasBoss = level > 0 && level % BossEvery == 0 && !isTutorial && !ItemManager.isSpecialMode;
        // Waves count from 1 as in the paths, hence the - 1 for levelEvent. The difficulty counts
        // from 0 and the paths from 1: the last wave of level 8 at difficulty 2 is LevelBoss8-3.
        for (var wave = 1; wave <= waveLength; wave++)
            if (hasBoss && wave == waveLength)
                HandleLoadLevel($"{Bosses}{level}-{GameManager.difficultLevelCampaign + 1}", true);
            else
                HandleLoadLevel(
                    isTutorial ? $"Level1-{wave}"
                    : ItemManager.isSpecialDrone ? "Level" + levelEvent[wave - 1]
                    : ItemManager.isSpecialMode ? $"LevelSpecial{level}-{wave}"
                    : $"Level{level}-{wave}", false);
    }

    void LoadEvent()
    {
        // Stops before the last entry of levelEvent, which names a boss and not an ordinary level.
        for (var wave = 1; wave < waveLength; wave++)
            HandleLoadLevel("Level" + levelEvent[wave - 1], false);
        var boss = int.Parse(levelEvent[waveLength - 1]);
        // The ending depends on the boss's level: 48 gives LevelBoss48-3, 80 gives LevelBoss80-2
        // and 120 gives LevelBoss120-1.
        HandleLoadLevel($"{Bosses}{boss}-{(boss > 99 ? 1 : EventBossType(boss))}", true);
    }

    static int EventBossType(int bossLevel) => bossLevel is >= 40 and <= 72 ? 3 : 2;

    void LoadMiniBosses()
    {
        // The chosen stage is also the number of bosses, kept within 1 and 20: stage 25 plays 20
        // of them.
        waveLength = Math.Clamp(ItemManager.stageMiniSelect, 1, MiniBosses);
        miniBossOrder = [.. Enumerable.Range(1, waveLength)];
        // A Fisher-Yates shuffle: each pass swaps a random one of the first left entries into the
        // last of those places, which later passes leave alone.
        for (var left = miniBossOrder.Length; left > 1; left--)
        {
            var pick = Rand.Range(0, left);
            (miniBossOrder[pick], miniBossOrder[left - 1]) = (miniBossOrder[left - 1], miniBossOrder[pick]);
        }
        WKDebug.Log(DevId.Quessa, "List Mini Boss: " + string.Join(", ", miniBossOrder));
        foreach (var boss in miniBossOrder)
            HandleLoadLevel($"{Bosses}{FirstMiniBoss + boss}-1", true);
    }

    void LoadRaduvizoZ()
    {
        var path = RaduvizoZManager.Instance.curLevelPathSO;
        waveLength = path.LevelData.Count;
        // Counts the boss waves so far. BossList needs an entry for every eighth wave, so 24 waves
        // take three.
        var bosses = 0;
        for (var wave = 1; wave <= waveLength; wave++)
        {
            var isBoss = wave % RaduvizoZBossEvery == 0;
            string id;
            if (isBoss)
            {
                var boss = path.BossList[bosses++];
                id = $"{Bosses}{boss.BossIndex}-{boss.BossDifficulty + 1}";
            }
            else
            {
                // Level and wave are drawn apart from each other, so any level of the row can meet
                // any of its wave numbers.
                var row = path.LevelData[wave - 1];
                id = $"Level{row.LevelIndex[Rand.Range(0, row.LevelIndex.Count)]}-{row.WaveIndex[Rand.Range(0, row.WaveIndex.Count)]}";
            }
            // Noted before the lookup, so the id is there even if no template is found.
            RaduvizoZManager.Instance.WaveDataIds.Add(id);
            HandleLoadLevel(id, isBoss);
        }
    }

    /// <summary>Makes a wave of what ships with the game, else of what the bundles have.</summary>
    void HandleLoadLevel(string path, bool isBoss)
    {
        // Boss rush prefers a variant of its own, with the ending _BR, and falls back to the
        // common template.
        var template = mPlayMode == GamePlayMode.BossRush ? LevelContent.Find(path + "_BR") : null;
        template ??= LevelContent.Find(path);
        if (template != null)
        {
            waveIds.Add(template.Name);
            AddWave(template, isBoss);
            return;
        }
        WKDebug.Log(DevId.Quessa, "TRY LOAD IN BUNDLE: " + path);
        LevelContent.FindInBundle(path, LevelContent.LevelOf(path), found =>
        {
            if (found != null)
            {
                AddWave(found, isBoss);
                return;
            }
            // Only endless and daily play keep an empty place for the wave. Elsewhere the list
            // stays shorter, and HasWaves lowers waveLength to fit.
            Log.Error($"The wave \"{path}\" is missing.");
            if (endless || mPlayMode == GamePlayMode.DailyChallenge)
                AddMissingWave();
        });
    }

    /// <summary>Keeps the place of a wave that play will pass over.</summary>
    void AddMissingWave()
    {
        // A null goes into both lists to keep their indices level; Assign later takes it for a
        // cleared wave.
        levelWaveObjs.Add(null);
        spawnEnemys.Add(null);
    }

    /// <summary>
    /// Looks only in what LevelContent.Find can reach, not in the bundles. A missing wave is logged
    /// and gets no entry, so the ones after it move up.
    /// </summary>
    void LoadHeroWave(string path)
    {
        var template = LevelContent.Find(path);
        if (template == null)
        {
            Log.Error("Data Level Terra Mode Null" + path);
            return;
        }
        waveIds.Add(template.Name);
        AddWave(template, false);
    }

    /// <summary>A spawner stays awake to read its enemies, and hides by itself; bosses and placed enemies sleep until their wave starts.</summary>
    void AddWave(Template template, bool isBoss)
    {
        var wave = template.Build();
        var spawner = wave.Get<BaseSpawner>();
        levelWaveObjs.Add(wave);
        // Null for a wave without a spawner, but added all the same to keep the two lists in step.
        spawnEnemys.Add(spawner);
        if (spawner != null)
            spawner.On = true;
        else
            PutToSleep(wave, isBoss);
        wave.Place();
    }

    static void PutToSleep(SceneObject wave, bool isBoss)
    {
        WKDebug.Log(DevId.Quessa, "spawnEnemys == null");
        // The boss is searched for among inactive objects too, and its parent is switched off with
        // it. Placed enemies are switched off one by one, so turning on the wave's root alone does
        // not bring them out.
        if (isBoss)
        {
            if (wave.InChildren<WKBossController>(inactive: true) is { } boss && boss.Transform.Parent != null)
                boss.Transform.Parent.Host.SetActive(false);
        }
        else
            foreach (var child in wave.Transform)
                child.Host.SetActive(false);
        wave.SetActive(false);
    }
}
