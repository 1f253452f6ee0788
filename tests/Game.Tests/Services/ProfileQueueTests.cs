/*
 * Follows what the player achieves from UpdateProfileBehaviour's queue to a profile service played
 * by the test, and checks the copy of his progress that can be written and taken back. Begin
 * installs that service: it decrypts each upload, adds its messages to arrived and lets the field
 * answer decide the reply. Other tests put LocalWorld or a fixed text in its place, to lose
 * answers or to send bad ones. Messages stay queued until they are confirmed, so kills and lost
 * replies are the heart of most cases.
 */
using System.Text.Json;

namespace Torvane.Tests;

/// <summary>What the player reaches is told to the profile service: all of it, in order, once.</summary>
public sealed class ProfileQueueTests : IDisposable
{
    readonly TestGame game = new();
    readonly List<UpdateProfileMessage> arrived = [];
    /// <summary>
    /// Read anew at each upload, so a test can change the service's mind midway; null stands for a
    /// reply that never came.
    /// </summary>
    Func<List<UpdateProfileMessage>, UpdateProfileResponse> answer = _ => new() { status = Reply.OK };

    public ProfileQueueTests() => Begin();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Messages_go_out_in_batches_and_in_order()
    {
        // The amount serves as a serial number by which the order is checked on arrival.
        for (var stone = 1; stone <= 120; stone++)
            Tell(stone);
        var batches = new List<int>();
        answer = batch =>
        {
            batches.Add(batch.Count);
            return new() { status = Reply.OK };
        };
        game.Run(10);

        // 120 messages at up to 50 each make two full batches and a rest of 20.
        Assert.Equal([50, 50, 20], batches);
        Assert.Equal(Enumerable.Range(1, 120), arrived.Select(message => message.Number("am")));
    }

    [Fact]
    public void The_player_sees_that_much_is_told_until_it_is()
    {
        game.Load("Home");
        game.Run(1);
        // Far more than one batch, so that the sign has time to appear before the queue is empty.
        for (var ticket = 0; ticket < 1100; ticket++)
            Tell(1);
        Assert.True(game.RunUntil(static () => UISyncData.hasInstance, 5));
        Assert.True(game.RunUntil(static () => !UISyncData.hasInstance, 120));
        Assert.Empty(UpdateProfileBehaviour.currentProfile.m);
        for (var ticket = 0; ticket < 1100; ticket++)
            Tell(1);
        Assert.False(game.RunUntil(static () => UISyncData.hasInstance, 5)); // once is enough
    }

    /// <summary>What a beginner does is told once he has come further, and no press changes that.</summary>
    [Theory]
    [InlineData(9, false), InlineData(10, true)]
    public void The_sign_at_the_purse_is_there_while_a_press_can_send(int level, bool isThere)
    {
        // Nothing is confirmed, so the message stays queued and only the level decides: the sign
        // is hidden and deaf at 9, visible and pressable at 10.
        answer = _ => null;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        Tell(1);
        var sign = new SyncSign(18);
        new Canvas("Purse") { sign }.Host.Place();
        game.Run(1);
        Assert.Equal((isThere, isThere), (sign.TakesPresses, sign.text.Tint.A > 0));
    }

    [Fact]
    public void What_was_not_confirmed_survives_a_kill_and_keeps_its_number()
    {
        answer = _ => null;
        Tell(1);
        Tell(2);
        game.Run(2);
        // The first call ends a write that may have begun before the messages were queued; the
        // step lets the next one start with them, and the second call ends that. Without this the
        // kill could come before the queue is on disk.
        StoreFile.Finish(); // an earlier write
        game.Step(2);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Begin();
        answer = _ => new() { status = Reply.OK };
        Tell(3);
        game.Run(2);

        // Earlier attempts are in arrived as well, since it is filled before the reply is chosen;
        // only the last three belong to the new session.
        var last = arrived.TakeLast(3).ToList();
        // The first two keep the numbers 1 and 2 and are marked by ic as sent before; the new one
        // goes on with 3 and has no mark.
        Assert.Equal([(1, 1, true), (2, 2, true), (3, 3, false)], last.Select(message => (message.i, message.Number("am"), message.ic)));
        Assert.Empty(UpdateProfileBehaviour.currentProfile.m);
    }

    [Fact]
    public void What_the_world_decided_holds_when_the_answer_is_lost_and_the_game_killed()
    {
        // A first connection with open ears comes before the counters are reset and the line is
        // broken.
        Live(isDeaf: false);
        (drawn, heard) = (0, []);
        Live(isDeaf: true);
        UpdateProfileBehaviour.QueueMessage(Draw, ("am", 5));
        game.Run(2);
        StoreFile.Finish(); // an earlier write
        game.Step(2);
        StoreFile.Finish();
        // The world has drawn once, but the player has not heard of it.
        Assert.Equal((1, 0), (drawn, heard.Count));

        game.Restart(isKilled: true);
        Live(isDeaf: false);
        game.Run(10);
        // The message goes out again after the kill and gets the kept decision, 5 times 10; a
        // second draw would make the count 2.
        Assert.Equal((1, "True 50"), (drawn, string.Join(", ", heard)));

        void Live(bool isDeaf)
        {
            // The world answers first and only then is its reply dropped, so the decision is made
            // although the player sees a failure.
            Web.Server = request => LocalWorld.Answer(request) is var reply && isDeaf && request.Url.EndsWith("/profile")
                ? WebReply.Failed("the line broke on the way back")
                : reply;
            new SceneObject("Requests") { new PavoRequestBehaviour() }.Place();
            game.Run(1);
        }
    }

    /// <summary>So many may arrive a second time, as after a game that was killed.</summary>
    [Fact]
    public void The_last_hundred_decisions_are_known()
    {
        (drawn, heard) = (0, []);
        List<(WebRequest Asked, string Said)> uploads = [];
        Web.Server = request =>
        {
            var reply = LocalWorld.Answer(request);
            if (request.Url.EndsWith("/profile"))
                uploads.Add((request, reply.Text));
            return reply;
        };
        new SceneObject("Requests") { new PavoRequestBehaviour() }.Place();
        for (var ball = 0; ball < 100; ball++)
            UpdateProfileBehaviour.QueueMessage(Draw, ("am", ball));
        game.Run(10);
        Assert.Equal((100, 100), (drawn, heard.Count));
        // Each upload is put to the world a second time as it was; the same text must come back,
        // and the count stays at 100 because nothing is drawn again.
        foreach (var (asked, said) in uploads.ToArray())
            Assert.Equal(said, LocalWorld.Answer(asked).Text);
        Assert.Equal(100, drawn);
    }

    /// <summary>
    /// An id used only by these tests; the two attributed methods below tie it to the world's
    /// decision and to the player's hearing of it.
    /// </summary>
    const UpdateProfileMessageId Draw = (UpdateProfileMessageId)9999;
    /// <summary>
    /// Static because the attributed methods are, so it outlives a test; those that use it set it
    /// back first.
    /// </summary>
    static int drawn;
    static List<string> heard = [];

    /// <summary>
    /// The count rises with each real decision, which tells a repeated answer from a repeated draw.
    /// </summary>
    [Answers(Draw)]
    static object AnswerDraw(UpdateProfileMessage message) => new { won = message.Number("am") * 10, count = ++drawn };

    /// <summary>
    /// A refused message has no result to read, so 0 is noted for it.
    /// </summary>
    [ProfileResult(Draw)]
    static void HearDraw(UpdateProfileMessage message, bool isDone, JsonElement result) =>
        heard.Add($"{isDone} {(isDone ? result.GetProperty("won").GetInt32() : 0)}");

    /// <summary>
    /// Positions outside the batch, names that are no numbers, text where an object is due, a
    /// number too large for an int, the greatest int as a sum, the wrong outer shape, null and
    /// nothing at all.
    /// </summary>
    public static TheoryData<string> Hostile =>
    [
        """{"status":0,"r":[-1,99999,0],"cd":{"x":"y","-5":"{}","0":"no JSON"}}""",
        """{"status":0,"cd":{"0":"{\"s\":\"text\"}"}}""", """{"status":0,"v":99999999999999}""",
        """{"status":0,"j":"{\"cr\":2147483647,\"c\":200}"}""", """{"status":"0"}""", """{"r":[0]}""", "[]", "null", "",
    ];

    [Theory]
    [MemberData(nameof(Hostile))]
    public void A_hostile_answer_grants_nothing(string json)
    {
        Web.Server = request => request.Url.EndsWith("/profile") ? new(200, json) : WebReply.Failed("away");
        heard = [];
        var before = Progress();
        UpdateProfileBehaviour.QueueMessage(Draw, ("am", 5));
        game.Run(1);

        // Neither the stored progress may change nor a success be reported; being told of a
        // failure is allowed.
        Assert.Equal(before, Progress());
        Assert.DoesNotContain(heard, result => result.StartsWith("True"));
    }

    [Fact]
    public void A_copy_from_outside_raises_and_never_lowers()
    {
        DecodeData.Set(GAMESTATE.PIECE, 50);
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 3, 2);
        var everything = new ProfileCacheConfig { sOWStar = true, sOWShip = true, sOWPilot = true };

        // Entries of c count from level 1: the third is 1 and does not lower level 3 from 2, the
        // fourth gives level 4 its 3 stars. Pieces rise from 50 to 70 though written as text, and
        // the player's level stays 20 against 5.
        Assert.True(ProfileCopy.Take("""{"c":5,"pc":"70","dd":"{\"c\":[0,0,1,3],\"s\":[1],\"ss\":[],\"d\":[],\"h\":0,\"b\":0}","sl":[{"s":4,"xp":0,"sp":6,"ss":[2,-1]},{"s":5,"xp":-1,"sp":9}]}""",
            everything));
        Assert.Equal((20, 70, 2, 3, 1, 6), (Level, Code(GAMESTATE.PIECE), Code(GAMESTATE.PASS_CAMPAIGN + 3), Code(GAMESTATE.PASS_CAMPAIGN + 4), Code("SpaceShipDC4"),
            Code(GAMESTATE.POWER_UP_SHIP2 + 4)));
        // Ship 5 comes with xp -1, which means it is not owned, so its power of 9 is not taken
        // either.
        Assert.Equal((1, 0, 0), (ItemManager.GetPassLevelSpecial(1), Code("SpaceShipDC5"), Code(GAMESTATE.POWER_UP_SHIP2 + 5)));

        // Each broken copy that can be read as an object offers 900 pieces beside its fault. As
        // progress stays the same, a copy is taken whole or not at all.
        var before = Progress();
        foreach (var broken in new[]
        {
            """{"pc":900,"dd":{"c":[3]}}""", """{"pc":900,"sl":[{"s":99,"xp":1}]}""", """{"pc":900,"vp":"many"}""", """{"pc":900,"sl":7}""",
            """{"pc":900,"bg":{"it":[[[1]]]}}""", """{"pc":900,"ht":[{}]}""", """{"pc":900,"pl":[{"pi":99,"lv":3}]}""", "[1]", "no JSON",
        })
            Assert.False(ProfileCopy.Take(broken, everything));
        Assert.Equal(before, Progress());
    }

    /// <summary>Whoever begins anew on another machine finds everything.</summary>
    [Fact]
    public void The_copy_that_goes_out_can_be_taken_back()
    {
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + 3, 2);
        DecodeData.Set(GAMESTATE.TALENT_LEVEL + nameof(TalentID.DAMAGE), 4);
        PilotManager.SetPilotUnlock(7, 1, PilotSource.NONE, "");
        PilotManager.SetPilotEXP(7, 200, "");
        Inventory.AddItem(new() { id = (int)ExpertItemId.Amplifier, type = 2 }, ItemSource.Matrix);
        BattleGearManager.AddItems(3, BattleGearType.BAR, BattleGearRarity.Epic, 5, "", TransactionSource.None);
        ZarozedManager.SetZarozedPart(2, 4, 6, TransactionSource.Chest, "", TypeZarozedShip.GOLDEN);
        ZarozedManager.SetZarozedKey(3, TransactionSource.Chest, "");
        DecodeData.Set("SpaceShipDC4", 1);
        ItemManager.SetShipCostume(4, 2, 1);
        ItemManager.SetShipSkinAugment(4, 1, true);
        UIAugment.SetOwnedPartCount(14, 4, 2, 3);
        ItemManager.SetShieldUnlocked_LA(true);
        ItemManager.SetPartChrono(TypeRewardAll.CUSTOM_PART_CHRONO_I, 9);
        NewbieEventManager.SetBestStageDC(1, 2);
        NewbieEventManager.SetBestStageDC(new ChallengeRun { kind = TypeChallenge.Piece, isHunt = true }.Record, 3);
        ItemManager.SetEventCoin(70, EventCoinSource.Gacha, TransactionSource.None, "");
        DecodeData.Set(GAMESTATE.VIP_POINT, 30);
        // The VIP rank follows from the points and is part of what is compared, so it is worked
        // out before the first look.
        InAppManager.ReCalcVip();
        var owned = Owned();
        var copy = Wire.ToText(ProfileCopy.Write());
        game.Restart();
        WKEncryptedData.DeleteAll();
        // Makes sure that the wipe has worked; otherwise the comparison after the copy is taken
        // would prove nothing.
        Assert.NotEqual(owned, Owned());

        var everything = new ProfileCacheConfig { sOWStar = true, sOWTalent = true, sOWShip = true, sOWPilot = true, sOWExItem = true };
        Assert.True(ProfileCopy.Take(copy, everything));
        Assert.Equal(owned, Owned());
        // Writing again must give the same text, which also covers what Owned does not ask for.
        Assert.Equal(copy, Wire.ToText(ProfileCopy.Write()));

        // Reads through the game's own getters where it can, so a value restored under a wrong key
        // shows up as a difference.
        static string Owned() =>
            string.Join(' ', Level, Code(GAMESTATE.PASS_CAMPAIGN + 3), Code(GAMESTATE.TALENT_LEVEL + nameof(TalentID.DAMAGE)), PilotManager.GetPilotUnlock(7), PilotManager.GetPilotLevel(7),
            Inventory.GetTypeItemOwned(ExpertItemId.Amplifier), BattleGearManager.GetItems(3, BattleGearType.BAR, BattleGearRarity.Epic),
            ZarozedManager.GetZarozedPart(2, 4, TypeZarozedShip.GOLDEN),
            ZarozedManager.GetZarozedKey(), ItemManager.GetShipCostume(4, 2), ItemManager.GetShipSkinAugment(4, 1),
            UIAugment.GetOwnedPartCount(14, 4, 2), ItemManager.GetShieldUnlocked_LA(), ItemManager.GetPartChrono(TypeRewardAll.CUSTOM_PART_CHRONO_I),
            string.Concat(Enumerable.Range(0, 10).Select(NewbieEventManager.GetBestStageDC)), ItemManager.GetEventCoin(), Code(GAMESTATE.VIP));
    }

    [Fact]
    public void The_tide_and_the_days_of_a_copy_are_taken()
    {
        // The copy says 7 runs; nine are already known and must remain.
        DecodeData.Set(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, 9);
        Assert.True(ProfileCopy.Take("""{"vc":"{\"3\":2}","dr":5,"dbe":"{\"r\":[0,1],\"ex\":[2],\"m\":[0,0,4],\"sc\":-1,\"tc\":7}"}""",
            new() { sOWDGift = true }));
        // The lists count differently: stage 1 is the second entry of r and slot 2 the third of m,
        // counted from 0, while pack 1 is the first entry of ex.
        Assert.Equal((2, 5, 1, 2, 4, 9), (ItemManager.GetVideoRecordWatched(3), HomeController.dayReturn, Code($"{GAMESTATE.BIG_EVENT_STAGE_COLLECTED}{GAMESTATE.version}1"), ItemManager.GetEventPackBuyed(1),
            ItemManager.GetSlotEventProgress(2), BigEventMatrix.GetTotalMatrixRun()));
    }

    /// <summary>
    /// Player 345 is named in a list and in the group "12,345", so chat goes off and the start
    /// level becomes 2. Player 45 is only a part of that text and gets nothing. Clan 7 loses only
    /// logDisc.
    /// </summary>
    [Theory]
    [InlineData("345", 0, "2 False True")]
    [InlineData("45", 0, "60 True True")]
    [InlineData("me", 7, "60 True False")]
    public void Switches_can_be_set_for_single_players_and_clans(string player, int clan, string expected)
    {
        var config = ProfileCacheConfig.instance = new();
        // A value of the wrong kind and an unknown name stand beside a good one, which must be
        // applied all the same.
        var text = Convert.ToBase64String(WKCryptoMessage.Encrypt("""{"ucu":["345"],"puc":{"12,345":{"startLv":2,"perReq":"many","nothing":1}},"pcc":{"7":{"logDisc":false}}}"""));
        config.startLv = 60;
        UpdateProfileBehaviour.ApplyCustomConfig(text, player, clan);
        // Text that cannot be decrypted must leave the settings just made as they are.
        UpdateProfileBehaviour.ApplyCustomConfig("no cipher", player, clan);
        Assert.Equal(expected, $"{config.startLv} {config.hTChat} {config.logDisc}");
    }

    [Fact]
    public void Only_a_better_result_of_a_level_is_told()
    {
        // The first 2 is news, the second 2 and the 1 are no better, and 3 is; so two messages are
        // queued.
        foreach (var stars in new[] { 2, 2, 1, 3 })
            UpdateProfileBehaviour.OnCampaignLevelEnds(5, stars, UpdateProfileMessageId.PlayCampaign, null);
        Assert.Equal([2, 3], UpdateProfileBehaviour.currentProfile.m.Select(message => message.Number("ld")));
    }

    static int Level => Code(GAMESTATE.LEVEL);

    static int Code(string key) => DecodeData.Get(key);

    /// <summary>
    /// All stored values as one sorted text. Empty ones and the queue's own entries are left out,
    /// as a waiting message is no progress.
    /// </summary>
    static string Progress() =>
        string.Join(' ',
            WKEncryptedData.encData.strings.Where(entry => entry.Value != "" && !entry.Key.StartsWith("UpdateProfile")).OrderBy(entry => entry.Key)
                .Select(entry => entry.Key + "=" + entry.Value));

    [Fact]
    public void Only_developers_fill_the_queue_for_a_trial()
    {
        // Before WKDebugHotkey is placed the same words are not even recognised.
        Assert.False(UIDialogGiftCode.CheckSecret("fulDirva:60"));
        new SceneObject("Panel") { new WKDebugHotkey() }.Place();
        // Recognised, but without a number nothing is queued.
        Assert.True(UIDialogGiftCode.CheckSecret("fulDirva:many"));
        Assert.Empty(UpdateProfileBehaviour.currentProfile.m);
        Assert.True(UIDialogGiftCode.CheckSecret("fulDirva:60"));
        game.Run(5);
        // Of the sixty messages asked for, half are duels.
        Assert.Equal(30, arrived.Count(static message => message.m == UpdateProfileMessageId.PlayPvp));
    }

    /// <summary>
    /// The shortest way to queue one message; the amount arrives as "am" and tells messages apart.
    /// </summary>
    static void Tell(int amount) => UpdateProfileBehaviour.OnAddDroneTicket(amount, "token", TransactionSource.None);

    /// <summary>
    /// Needed again after each restart. Level 20 is above the 10 from which messages are sent, so
    /// no test waits for a beginner's queue by accident.
    /// </summary>
    void Begin()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        Web.Server = request =>
        {
            if (!request.Url.EndsWith("/profile"))
                return WebReply.Failed("away");
            var upload = (UpdateProfileRequest)Wire.ReadJson(typeof(UpdateProfileRequest), request.Body, out _);
            // Requests without messages come to the same address and are turned away, so they do
            // not count as batches.
            if (upload.m == null)
                return WebReply.Failed("away"); // something else
            var batch = Wire.FromText<List<UpdateProfileMessage>>(WKDynCryptoMessage.Decrypt(Convert.FromBase64String(upload.m), upload.pw + upload.s));
            // Noted before the reply is chosen, so a test also sees what arrived when its answer
            // is lost.
            arrived.AddRange(batch);
            return answer(batch) is { } reply ? new(200, Wire.WriteJson(reply)) : WebReply.Failed("away");
        };
        SyncUtils.SetPassword("word");
    }
}
