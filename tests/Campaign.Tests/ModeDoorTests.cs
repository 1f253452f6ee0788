/*
 * Goes through the screens as a player would: it stores a strong pilot, clicks a card on the home
 * screen, starts the battle, has a Pilot fly it to its end and checks that the pay has grown.
 * Enter knows the clicks that lead from each card to its battle, Fight flies and answers what
 * interrupts the flight, and CloseRewards clears reward windows between the steps. Progress is
 * stored before the home scene loads, and the pay is first counted once the battle scene is up.
 */
namespace Torvane;

/// <summary>Each mode from its card on the home screen to its reward: a pilot goes in, fights with what he has, and comes back to where he began.</summary>
[Trait("Category", "Long")]
public class ModeDoorTests
{
    const int Level = 60;

    [Theory]
    [InlineData("ENDLESS", "EndLess"), InlineData("BOSS", "BossCampaign"), InlineData("HERO", "Terra"), InlineData("HERO", "LevelHell"), InlineData("CHALLENGE", "LevelDailyChalenge"), InlineData("RAID LEAGUE", "BossRush"), InlineData("MISSIONS", "Level"), InlineData("RADUVIZOZ", "RaduvizoZ")]
    public void A_mode_is_entered_fought_and_paid(string card, string battle)
    {
        using var game = new TestGame(3);
        Web.Server = LocalWorld.Answer;
        MakeStrong();
        // Both HERO cases click the same card, and Enter takes the inferno only when its button is
        // active, else level 1. Progress one past the last hero level is what sets this case apart
        // from Terra.
        if (battle == "LevelHell")
            DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels + 1);
        game.Load("Home");
        game.Run(1);
        CardPage.Show(Shelf.Solo);
        game.Run(0.5);
        Scenes.FindAll<PictureCard>().First(shown => shown.name.Text.Equals(card, StringComparison.OrdinalIgnoreCase)).Click();
        game.Run(4);
        CloseRewards(game);
        Enter(game, card);
        game.Run(1);
        // This screen need not come up, so its button is pressed only where it exists.
        if (UICustomItem.hasInstance)
            UICustomItem.Instance.btnStart.Click();
        Assert.True(game.RunUntil(() => Scenes.Current == battle, 20), $"{card} leads to {Scenes.Current}, not to {battle}");
        // Counted after the battle has loaded, so that rewards closed on the way in cannot pass
        // for its pay.
        var before = Riches();
        Fight(game);
        Assert.True(game.RunUntil(static () => EventBackButton.endGameSuccess, 20), "no result");
        game.Run(2);
        CloseRewards(game);
        Assert.True(Riches() > before, "nothing was paid");
        EventBackButton.Instance.HandlerClick();
        CloseRewards(game);
        Assert.True(game.RunUntil(() => Scenes.Current != battle, 20), "no way out");
        game.Run(2);
    }

    static void MakeStrong()
    {
        DecodeData.Set(GAMESTATE.LEVEL, Level);
        DecodeData.Set(GAMESTATE.LEVEL_BOSS, Level);
        ItemManager.SetPVPEnergy(100);
        PilotShips.Equip(2 * Level); // a defeat in an inferno pays nothing
        NewbieEventManager.SetBossRushShip(1);
    }

    static void Enter(TestGame game, string card)
    {
        switch (card)
        {
            case "ENDLESS":
                UIChooseLevel.instance.btnPlayEndless.Click();
                break;
            case "BOSS":
                UIChooseBoss.instance.onlyBoss.tiles[0].play.Click();
                break;
            case "HERO":
                var heroes = UIChooseLevel.instance.btnHero.group.InChildren<UIChooseHero>();
                heroes.ClickBack();
                if (heroes.inferno.Host.Active)
                    heroes.inferno.Click();
                else
                    heroes.ClickLevel(1);
                game.Run(1);
                UICustomHero.Instance.ClickPlay();
                break;
            case "CHALLENGE":
                UIChallengePlanet.Show(0);
                UIChallengePlanet.Instance.ClickPlay();
                break;
            case "RAID LEAGUE":
                Scenes.Find<UIBossRush>().btnPlay.Click();
                break;
            case "RADUVIZOZ":
                ((UIRaduvizoZMap)UIRaduvizoZ.instance.Tabs[0]).road.cells[0].PlayButton.Click();
                break;
            case "MISSIONS":
                UILevelSpecial.Show(1);
                UILevelSpecial.Instance.ClickStart();
                break;
        }
    }

    static void Fight(TestGame game)
    {
        var pilot = new Pilot(Skill.Good, 3);
        // Nothing here asks for a win: the offer to be saved is skipped, and the first card is
        // taken whatever it is.
        Assert.True(game.RunUntil(() =>
        {
            pilot.Step();
            if (UISpinEndless.hasInstance)
                UISpinEndless.Instance.ClickSkip();
            if (UIGameplay.instance is { isShowSaveMe: true })
                UISaveMe.instance.ClickSkip();
            if (UIRaduvizoZGameplay.instance is { IsShowingCards: true } run)
                run.OnChooseCard(run.Cards[0].Skill);
            return EventBackButton.endGameSuccess;
        }, 900), $"The battle hangs in {GameManager.state}.");
    }

    static void CloseRewards(TestGame game)
    {
        while (UIRewardAll.IsShowing())
        {
            UIRewardAll.GoOn();
            game.Run(1);
        }
    }

    /// <summary>
    /// Modes pay in different coins, so one sum serves them all: 500 gold and 20 XCoin make 520,
    /// and 30 rush coins more make 550, which passes.
    /// </summary>
    static int Riches() => DecodeData.Get(GAMESTATE.GOLD) + NewbieEventManager.GetBossRushCoin() + RaduvizoZManager.Instance.XCoin;
}
