/*
 * Shows the result of a stage of mini-bosses and pays for it. Settle works out how many bosses
 * were beaten and gives either the stage's prize or gold and medals for each of them. The stage
 * saved by ItemManager decides which, and it is set only after the prize is given.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The result of a stage of mini-bosses. The first victory brings its prize and opens the next stage.</summary>
public sealed class DialogEndMiniBoss : ShortResult
{
    const int GoldOfReplay = 100, MedalsOfFirst = 10, MedalsOfReplay = 3;

    /// <summary>By stage, from the first.</summary>
    public static readonly PackItem[] prizes =
    [
        new(GOLD, 2000), new(CRYSTAL, 2), new(GOLD, 4000), new(NORMAL_CHEST, 1), new(GOLD, 6000),
        new(CRYSTAL, 4), new(GOLD, 8000), new(NORMAL_CHEST, 2), new(GOLD, 10000), new(CRYSTAL, 6),
        new(NORMAL_CHEST, 2), new(EPIC_CHEST, 1), new(TICKET_MATRIX, 1), new(CRYSTAL, 8), new(EPIC_CHEST, 1),
        new(TICKET_MATRIX, 1), new(MYTHICAL_CHEST, 1), new(EPIC_CHEST, 2), new(TICKET_MATRIX, 2), new(MYTHICAL_CHEST, 2),
    ];

    protected override void Settle()
    {
        // Keeps the index into prizes valid, from 0 to 19.
        var stage = Math.Clamp(ItemManager.stageMiniSelect, 1, prizes.Length);
        var beaten = isWin ? stage : LevelManager.GetWaveIndex();
        txtHead.Text = $"{Text("txt_stage_x", stage)}/{prizes.Length}";
        txtBelow.Text = Text("txt_mini_bosses_beaten", beaten, stage);
        var boss = ((MiniBossMode)BattleMode.Current).BossOf(beaten);
        Portray(Portrait.OfBoss($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + boss}-1", 420, 190));
        NewQuestManager.CountBattle(GamePlayMode.MiniBoss);
        // With 4 stages saved, only a victory at stage 5 earns the prize.
        if (isWin && stage == ItemManager.GetMiniBossStage() + 1)
        {
            var present = new Present(TransactionSource.MiniBossReward, DetailSource.BossReward);
            present.Give(prizes[stage - 1].Kind, prizes[stage - 1].Amount);
            Show(prizes[stage - 1].Kind, prizes[stage - 1].Amount);
            ItemManager.SetMiniBossStage(1, true, present.Token);
            GiveMedals(() => stage * MedalsOfFirst);
        }
        else if (beaten > 0)
        {
            // Also reached by a defeat: 3 beaten bosses bring 300 gold and 9 medals, none brings
            // nothing.
            GoldInapp.UpdateGold(beaten * GoldOfReplay, CollectGold.BossReward, PVPType.PvP1vs1);
            Show(GOLD, beaten * GoldOfReplay);
            GiveMedals(() => beaten * MedalsOfReplay);
        }
    }
}
