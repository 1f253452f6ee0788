/*
 * Plays the talent screen and the cards that are reached from it. Open stores level, gold and a
 * ship's power before it loads the scene; the first two tests then press the buttons of the live
 * TalentManager and read what has become of talents, cards and gold. The last test needs no screen
 * and examines the random draw by itself.
 */
namespace Torvane;

public sealed class TalentScreenTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    void Open(int gold)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        DecodeData.Set(GAMESTATE.GOLD, gold);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + 1, 3); // the player's own level allows five talents
        WKEncryptedData.SetInt("FirstShowTalent", 1);
        game.Load(TalentManager.Scene);
        game.Run(0.3);
    }

    [Fact]
    public void A_talent_is_paid_and_learned_at_once_even_if_the_light_still_runs()
    {
        Open(gold: 1_400);
        Assert.Equal(8, Talents.Limit);
        game.Press(TalentManager.instance.main);
        // No further time is run before this check, so talent and payment must not wait for the
        // show; 1400 gold less 500 leaves 900.
        Assert.Equal((1, 900), (Talents.Learned, DecodeData.Get(GAMESTATE.GOLD)));
        game.PressBack();
        Assert.True(TalentManager.instance.isSelecting);
        game.Press(TalentManager.instance.main); // only ends the show
        game.Run(0.3);
        Assert.Equal((1, false), (Talents.Learned, TalentManager.instance.isSelecting));
        game.Press(TalentManager.instance.main);
        game.Restart();
        Assert.Equal((2, 400), (Talents.Learned, DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void The_first_card_is_a_gift_and_lifts_its_talent()
    {
        Open(gold: 0);
        game.Press(TalentManager.instance.cards);
        game.Run(1.5);
        game.PressBack(); // who does not want to be led
        game.Run(1);
        game.PressBack();
        game.Run(0.2);
        Assert.True(TalentManager.instance.pageTalents.Host.Active);
        game.Press(TalentManager.instance.cards);
        game.Run(0.2);
        game.Press(CardManager.instance.main);
        game.Run(2);
        Assert.Equal((1, 3), (Cards.Level(Cards.Free), ItemManager.GetTalentLevel(TalentID.SUPER_TIME)));
        Assert.False(Cards.HasGift || ItemManager.isTutorial);
        // The shop and the VIP screen are two ways to leave the cards for a while. After both,
        // Back must lead to the cards and not to the talents.
        DialogInapp.ShowPacks();
        game.Settle();
        game.PressBack(); // leaves the shop, not what lies below it
        game.Settle();
        Assert.Equal((false, false), (DialogInapp.hasInstance, TalentManager.instance.pageTalents.Host.Active));
        WaitScene.LoadScene("Vip");
        game.Run(2);
        game.PressBack();
        game.Run(2);
        Assert.False(TalentManager.instance.pageTalents.Host.Active); // the cards are open again
        game.PressBack();
        game.Run(0.2);
        Assert.Equal((true, GameText.Text("txt_lv_x", 3)),
            (TalentManager.instance.pageTalents.Host.Active, TalentManager.instance.talentItem[(int)TalentID.SUPER_TIME].txtLevel.Text));
    }

    [Fact]
    public void Talents_that_lag_behind_are_drawn_more_often()
    {
        // The cast matters: a string plus an enum value appends the talent's name, and a bare
        // number would write other keys.
        for (var talent = 0; talent < Talents.OnWheel; talent++)
            DecodeData.Set(GAMESTATE.TALENT_LEVEL + (TalentID)talent, talent switch { < 2 => 3, 2 => 4, _ => Talents.Top });
        var drawn = Enumerable.Range(0, 5000).GroupBy(static _ => (int)Talents.GetRandomTalent())
            .ToDictionary(static group => group.Key, static group => group.Count());
        Assert.Equal([0, 1, 2], drawn.Keys.Order());
        // Talents at the top are out of the draw. The two at level 3 weigh twice as much as the
        // one at 4, which so gets a fifth of 5000, about 1000; the margin of 150 is over five
        // standard deviations.
        Assert.InRange(drawn[2], 850, 1150);
    }
}
