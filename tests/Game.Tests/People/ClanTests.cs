/*
 * Follows clan points and membership from the player's deeds to LocalWorld's replies. Requests are
 * answered through callbacks some frames later, so the helpers send one, step the game and return
 * what was heard. Game prepares a player "me" at level 30, while the test about changing clans
 * builds its own game with a movable clock.
 */
using Torvane.Clan;

namespace Torvane.Tests;

public class ClanTests
{
    [Fact]
    public void What_the_player_does_brings_points_to_his_clan_up_to_the_day_s_end()
    {
        using var game = Game();
        var before = Read();

        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 70);
        // These 1000 cannot count in full, as everything together comes to 310: what one supply
        // brings is capped.
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 1000);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.DailyQuest, 10);
        for (var gift = 0; gift < 2; gift++) // one a day
        {
            PavoRequestBehaviour.VipBenefitClan(10);
            PavoRequestBehaviour.VipBenefitClan(11);
            game.Step(3);
        }

        var after = Read();
        // The clan had points before, hence the difference. The member's entry and the local
        // counter have to show the same 310.
        Assert.Equal(before.clan.point + 310, after.clan.point);
        Assert.Equal(310, after.members.Find(static member => member.userId == "me").point);
        Assert.Equal(310, AchivermentManager.getClanPoint);
        Assert.True(QuestTrack.Daily.GetProgress((int)NewDailyQuestID.LOGIN_CLAN) >= 100);

        ReadFullClanInfoResponse Read()
        {
            // Stays null if no reply comes within the two frames, and the caller then fails on
            // using it.
            ReadFullClanInfoResponse heard = null;
            PavoRequestBehaviour.ReadFullClanInfor("me", "", reply => heard = reply, Assert.Fail);
            game.Step(2);
            return heard;
        }
    }

    [Fact]
    public void Each_quest_brings_its_points_though_one_press_claims_them_all()
    {
        using var game = Game();
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.LOGIN, 1);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_CAMPAIGN, 2);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.WATCH_ADS, 3);
        // One call claims three finished quests, and each has to bring its own dqcp points rather
        // than one share for the press.
        Assert.True(QuestTrack.Daily.ClaimAll());
        game.Step(3);
        Assert.Equal(3 * ClanConfig.instance.dqcp, AchivermentManager.getClanPoint);
    }

    [Fact]
    public void Others_see_the_player_s_clan()
    {
        using var game = Game();
        PavoRequestBehaviour.InitClan();
        game.Run(1);
        Assert.NotEmpty(GAMESTATE.clanInfo.name);
        // The clan's name reaches the player's public record only through this call, so it has to
        // come after InitClan has been answered.
        FirebaseManager.GetDataUser(); // as every few minutes
        Assert.Equal(GAMESTATE.clanInfo.name, GAMESTATE.Us.clanName);
    }

    [Fact]
    public void Who_joins_another_clan_takes_his_points_along_and_stays_a_week()
    {
        using var game = new TestGame();
        var now = new DateTime(2027, 3, 1, 12, 0, 0, DateTimeKind.Utc);
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - began).TotalSeconds);
        // Elapsed is derived from the same variable as UtcNow, so moving it by seven days later
        // moves both clocks.
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 70);
        // Own also asserts the member's 70 points, so calling it again after the change proves
        // that they came along.
        var first = int.Parse(Own().clanId);

        Assert.Equal(ClanStt.USER_HAD_JOINED_CLAN, Join(first));
        // Ids run from 0 to 11 here: from clan 11 the next one is 0.
        Assert.Equal(ClanStt.OK, Join((first + 1) % 12));
        // The change itself was free, but it starts a wait that also bars the way back; seven days
        // later the same request passes.
        Assert.Equal(ClanStt.USER_HAD_LEFT_RECENTLY, Join(first));
        Assert.Equal($"{(first + 1) % 12}", Own().clanId);
        now = now.AddDays(7);
        Assert.Equal(ClanStt.OK, Join(first));

        ClanStt Join(int clan)
        {
            // Remains -1 if no reply arrives within six frames.
            var status = -1;
            RequestBehaviour.PostRequest(new JoinClanRequest { userId = "me", clanId = $"{clan}" }, reply => status = reply.status);
            game.Step(6);
            return (ClanStt)status;
        }

        ClanInfo Own()
        {
            ReadFullClanInfoResponse heard = null;
            PavoRequestBehaviour.ReadFullClanInfor("me", "", reply => heard = reply, Assert.Fail);
            game.Step(6);
            Assert.Equal(70, heard.members.Find(static member => member.userId == "me").point);
            return heard.clan;
        }
    }

    /// <summary>
    /// The caller owns the returned game and has to dispose of it.
    /// </summary>
    static TestGame Game()
    {
        var game = new TestGame();
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        return game;
    }
}
