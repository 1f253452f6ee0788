/*
 * Tests the social features against the simulated people instead of a scripted server. The
 * constructor puts LocalWorld behind the web calls and FriendLine behind the socket, then logs in,
 * so each test starts with an open line. From there the tests pick people by whether they are here
 * at the current world time, and run the game on until these have answered.
 */
namespace Torvane;

/// <summary>The friends themselves, as the world plays them.</summary>
public sealed class FriendLineTests : IDisposable
{
    readonly TestGame game = new();

    public FriendLineTests()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        GAMESTATE.user_id = "me";
        // Both servers must be set before Login, which opens the line to whatever is in place by
        // then.
        Web.Server = LocalWorld.Answer;
        WebSocket.Server = FriendLine.Take;
        SocketManager.Login();
        game.Step(5);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_friend_answers_once_to_all_that_was_said_and_nothing_twice_a_week()
    {
        // The sixteen talks below take 16 x 21 = 336 seconds, so a friend who is here now and in
        // twenty minutes is not picked at the very end of his stay.
        var friend = People.All.First(static person => person.IsHere(LocalWorld.Now) && person.IsHere(LocalWorld.Now.AddMinutes(20)));
        SocketManager.FollowUser(friend.Id);
        game.Step(5);
        Assert.Equal((true, true), (DataStorage.Follows(friend.Id), DataStorage.IsOnline(friend.Id)));
        for (var talk = 0; talk < 16; talk++)
        {
            Assert.True(SocketManager.Say(friend.Id, "Hello"));
            Assert.True(SocketManager.Say(friend.Id, "Are you there?"));
            game.Run(21);
        }
        var answers = DataStorage.LinesWith(friend.Id).Where(line => line.fK == friend.Id).Select(static line => line.t).ToList();
        Assert.InRange(answers.Count, 10, 16);
        // Distinct keeps the first of equal lines in their order, so the lists match only if no
        // answer came twice.
        Assert.Equal(answers.Distinct(), answers);
    }

    [Fact]
    public void Whoever_is_not_here_says_nothing_and_a_search_finds_him_all_the_same()
    {
        var away = People.All.First(static person => !person.IsHere(LocalWorld.Now) && !person.IsHere(LocalWorld.Now.AddMinutes(2)));
        Assert.True(SocketManager.Say(away.Id, "Hello"));
        game.Run(25);
        // The one line kept is the player's own.
        Assert.Single(DataStorage.LinesWith(away.Id));
        var found = 0;
        SocketManager.Search(away.Name[..2].ToLowerInvariant(), () => found++, static () => Assert.Fail());
        game.Step(4);
        // A full list of 20 also passes, since others with the same two letters may have taken his
        // place in it.
        Assert.Equal((1, true), (found, DataStorage.resultSearch.Exists(user => user.k == away.Id) || DataStorage.resultSearch.Count == 20));
    }

    [Fact]
    public void Whoever_takes_up_a_challenge_waits_in_his_room()
    {
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        WKEncryptedData.SetInt("FirstEnergyPVP", 1);
        game.Load(UIMultiplayer.Scene);
        game.Run(1);
        Person rival = null;
        foreach (var friend in People.All.Where(static person => person.IsHere(LocalWorld.Now)).Take(12))
        {
            SocketManager.InvitePvP(friend.Id);
            Assert.True(game.RunUntil(static () => SocketManager.isCanPlay, 11)); // whatever he says
            game.Settle();
            if (DialogConfirm.hasInstance) // he is busy
            {
                // The refusal has to be closed before the next friend is invited.
                game.PressBack();
                continue;
            }
            rival = friend;
            break;
        }
        Assert.True(game.RunUntil(static () => PvPGameFlowHandler.hasInstance && PvPGameFlowHandler.Instance.PVPController.Everybody.Count() == 2, 40));
        // Rooms may hold bots here, so two players are not proof enough: the name shows that the
        // second is the friend who was invited.
        Assert.Contains(PvPGameFlowHandler.Instance.PVPController.Everybody, player => player.name == rival.Name);
    }
}
