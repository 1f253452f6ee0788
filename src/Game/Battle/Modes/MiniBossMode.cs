/*
 * Plays a shuffled run of mini-bosses whose number and strength follow
 * ItemManager.stageMiniSelect. LoadWaves draws the order and queues the bosses; ShowWave reads the
 * same order for the name and sets the HP.
 */
namespace Torvane;

/// <summary>As many mini-bosses as the stage says, in an order of chance, among traps.</summary>
sealed class MiniBossMode() : BattleMode(GamePlayMode.MiniBoss, "MiniBossMode", "LoadingMiniBoss")
{
    const int Bosses = 20;

    /// <summary>
    /// Boss numbers from 1, indexed by waveIndex. It is empty until LoadWaves has run, so ShowWave
    /// can't come first.
    /// </summary>
    int[] order = [];

    public override GameManager Manager() => new() { miniBossMode = true };

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override bool HasTraps => true;

    public override bool HasCrowds => false;

    public override void LoadWaves(LevelManager waves)
    {
        waves.waveLength = Math.Clamp(ItemManager.stageMiniSelect, 1, Bosses);
        order = [.. Enumerable.Range(1, waves.waveLength)];
        // Shuffles from the back: a random entry of those left is swapped to their end, then the
        // range shrinks. Each boss therefore comes exactly once.
        for (var left = order.Length; left > 1; left--)
        {
            var pick = Rand.Range(0, left);
            (order[pick], order[left - 1]) = (order[left - 1], order[pick]);
        }
        WKDebug.Log(DevId.Quessa, "List Mini Boss: " + string.Join(", ", order));
        foreach (var boss in order)
            waves.HandleLoadLevel($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + boss}-1", true);
    }

    public override void ShowWave(LevelManager waves)
    {
        waves.Assign();
        NameBossView.Instance.Show(0, 0, order[waves.waveIndex]);
        var stages = ItemManager.stageMiniSelect;
        // Uses the stage unclamped, so HP keeps growing after the number of bosses stops at 20.
        // Stage 3 at index 2 gives (150 + 400) * 2 + 1200 + 2000 = 4300, with a second factor of
        // 1.2.
        var hp = (stages * 50 + 400) * waves.waveIndex + stages * 400 + 2000;
        WKDebug.Log(DevId.Quessa, "Mini Boss HP:" + hp);
        LevelManager.SetBossHP(waves.assignedWaveObj, hp, stages / 15f + 1);
    }

    public override bool SettleWin(GameManager battle) => true;

    public override void GoOn(UIGameplay screen)
    {
        ItemManager.isBackMiniBoss = true;
        WaitScene.LoadScene("ChoseLevel");
    }

    public override void PlayAgain(UIGameplay screen) => UIGameplay.SpendEnergyFor(Loading, ItemManager.costEnergyPVP);
}
