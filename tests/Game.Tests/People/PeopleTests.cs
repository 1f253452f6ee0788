/*
 * Pins the ids and avatars that saves refer to, and checks what the leaderboards show of the
 * player. The first two tests compare the current tables with recorded values. The others let
 * LocalWorld answer for the server and run the game until a reply or a screen is there. They write
 * the player's identity, level or country into shared static and saved state before a board is
 * asked for, because the boards take the player from there.
 */
using System.Security.Cryptography;
using System.Text;
using Torvane.Tests;

namespace Torvane;

/// <summary>Friends, saves and histories know people and avatars by these: a change would put others in their place.</summary>
public sealed class PeopleTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Nobody_gets_another_id()
    {
        // Ids and names are joined in the order of People.All, so a changed id, a new name,
        // another order or one person more all alter the hash.
        var ids = string.Concat(People.All.Select(static person => person.Id + person.Name));
        Assert.Equal("83ABC896173AD1D4", Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(ids)))[..16]);
    }

    [Fact]
    public void No_avatar_moves()
    {
        // New avatars can follow these 19, since Take compares just the beginning of the list. One
        // put in between would shift those behind it and fail.
        string[] first =
        [
            "bruno", "crew-01", "crew-02", "crew-03", "crew-04", "crew-05", "crew-06", "crew-07",
            "crew-08", "grim", "hoot", "juno", "mira", "rook", "sable", "tarn", "tidal", "unit9", "vess",
        ];
        Assert.Equal(first.Select(static name => Atlas.Load("avatars/players/" + name)), GAMESTATE.avatarOffline.Take(first.Length));
        // Each kind of avatar has its own stretch of numbers: the second ship begins at 145, 25
        // after the first at 120.
        Assert.Equal((20, 120, 145, 128, 500, 560, 600),
            (Avatars.Emotes, Avatars.OfShip(1, 0), Avatars.OfShip(2, 0), Avatars.OfGolden(1), Avatars.OfBoss(1), Avatars.Vips, Avatars.Chosen));
        // A number that belongs to no avatar gets the first picture instead of failing.
        Assert.Equal(GAMESTATE.avatarOffline[0], Avatars.PictureOf(Avatars.Ships - 5)); // a gap
    }

    [Fact]
    public void Whoever_says_where_he_lives_has_the_board_of_his_country()
    {
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        var isRead = false;
        // The board is requested in the dialog's callback, so a country must be chosen before any
        // reply can come.
        DialogSelectCountry.Show(() => TestQueryLeaderboard.RequestLeaderBoardCountry(reply => isRead = reply));
        DialogSelectCountry.Instance.Choose("vn");
        Assert.True(game.RunUntil(() => isRead));
        // Assert.All passes on an empty list, so this has to be checked first.
        Assert.NotEmpty(GAMESTATE.UScontry);
        Assert.All(GAMESTATE.UScontry, static user => Assert.Equal("vn", user.idCountry));
    }

    [Fact]
    public void The_player_has_his_place_on_the_boards()
    {
        Web.Server = LocalWorld.Answer;
        WKEncryptedData.SetString("currentID", "me");
        DecodeData.Set(GAMESTATE.LEVEL, 88);
        FlagManager.SaveCountryCode("vn");
        var isRead = false;
        // The second request starts in the reply to the first, so isRead also means that the
        // global board has been read.
        TestQueryLeaderboard.RequestLeaderBoardGlobal(_ => TestQueryLeaderboard.RequestLeaderBoardCountry(reply => isRead = reply));
        Assert.True(game.RunUntil(() => isRead));
        Assert.Matches("^[1-9]", GAMESTATE.rankGlobal);
        // A player missing from the list would give index -1 and so "0", which is no place.
        Assert.Equal(GAMESTATE.rankCountry, $"{GAMESTATE.UScontry.FindIndex(static user => user.k == GAMESTATE.Us.k) + 1}");
    }

    [Fact]
    public void Whoever_chooses_another_country_on_his_profile_sees_his_place_there()
    {
        Web.Server = LocalWorld.Answer;
        WKEncryptedData.SetString("currentID", GAMESTATE.Us.k = "me");
        DecodeData.Set(GAMESTATE.LEVEL, 88);
        FlagManager.SaveCountryCode("vn");
        game.Load("Test/Empty");
        UIFriendLeaderboard.ShowOwn();
        game.Run(1);
        var before = UIFriendLeaderboard.Instance.txtCountry.Text;
        UIFriendLeaderboard.Instance.ClickCountry();
        game.Run(1);
        DialogSelectCountry.Instance.Choose("us");
        game.Run(1);
        var now = UIFriendLeaderboard.Instance.txtCountry.Text;
        // Asks for the board again, so that the label is compared with a rank read after the
        // choice.
        TestQueryLeaderboard.RequestLeaderBoardCountry(static _ => { });
        game.Run(1);
        Assert.Equal("#" + GAMESTATE.rankCountry, now);
        Assert.NotEqual(before, now);
    }

    [Fact]
    public void The_first_boards_take_the_player_in()
    {
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        WKEncryptedData.SetString("currentID", "me");
        DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.MAX_LEVEL);
        DecodeData.Set(GAMESTATE.LEVEL_HERO, 2_000); // more stars than anybody
        FlagManager.SaveCountryCode("vn");
        var isRead = false;
        // The three requests are nested because each fills its own list, and all three must be
        // there before the lists are compared. One friend is made, so the friends' board has two
        // rows with the player.
        FirebaseManager.Gettop30scorebylive(_ => FirebaseManager.creatldfriend([People.All[0].Id],
            () => FirebaseManager.Gettop40ByCountry(reply => isRead = reply)));
        Assert.True(game.RunUntil(() => isRead));
        Assert.True(GAMESTATE.USall.Count >= FirebaseManager.BoardSize);
        Assert.All([GAMESTATE.USall, GAMESTATE.UScontry, GAMESTATE.USfr], static board => Assert.Equal("me", board[0].k));
        Assert.Equal(2, GAMESTATE.USfr.Count);
    }

    [Fact]
    public void Whoever_begins_in_twenty_years_finds_others_of_his_metal()
    {
        // The clock is moved before anything loads, so the whole game begins at the later date.
        MachineClock.UtcNow = static () => TestContent.Start.AddYears(20);
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        UIPVPRanking.Show();
        game.Run(1);
        UIPVPRanking.Instance.boards.Selected = 1;
        game.Run(1);
        Assert.InRange(UIPVPRanking.Instance.rows.Transform.Count, 10, 100);
    }
}
