/*
 * Tests the rooms in which players meet, and the links between players and rooms, without a
 * network and on a clock moved by hand. Hall holds the rooms, the time and the guests; a Guest
 * owns one link and writes down as text whatever the link reports. A test gives orders to links,
 * calls Hall.Step so that the messages travel, and compares what each guest has heard since the
 * last question. A guest taken out of the hall's list is no longer stepped, which is how a broken
 * connection is played. The last test checks the table format by itself.
 */
namespace Torvane;

public sealed class RoomTests
{
    sealed class Guest : IRoomEvents
    {
        public readonly RoomLink link;
        public readonly List<string> heard = [];
        readonly Hall hall;

        /// <summary>
        /// The link has to exist and the guest has to be in the list before Connect, because
        /// Connect already steps the hall and with it this link.
        /// </summary>
        public Guest(Hall hall, string id)
        {
            this.hall = hall;
            link = new(this, () => hall.now);
            hall.guests.Add(this);
            Connect(id);
        }

        /// <summary>
        /// Also used to link up again after a loss. The "1" is the version of the program; guests
        /// with different ones do not get into the same room.
        /// </summary>
        public void Connect(string id)
        {
            link.Connect(hall.rooms.Connect, id, id.ToUpperInvariant(), "1");
            hall.Step();
        }

        /// <summary>
        /// Lists those already there by number and what they say, as in "in with 1hi". In an empty
        /// room nothing follows the last space, and the expected texts keep that space.
        /// </summary>
        public void OnJoined() => heard.Add($"in with {string.Join(' ', link.Others.Select(static other => $"{other.Number}{other.Get<string>("say")}"))}");
        public void OnJoinFailed(RoomRequest request, string cause) => heard.Add($"no {request}");
        public void OnPlayerEntered(RoomPlayer player) => heard.Add($"{player.Number}{player.Get<string>("say")} came");
        public void OnPlayerLeft(RoomPlayer player) => heard.Add($"{player.Number} left");
        public void OnPlayerAway(RoomPlayer player) => heard.Add($"{player.Number} {(player.IsAway ? "away" : "back")}");
        public void OnMasterChanged() => heard.Add("master changed");
        public void OnLinkLost(string cause) => heard.Add("lost");
        /// <summary>
        /// Expects "say" among the changes and would throw without it, so the tests give players no
        /// other property.
        /// </summary>
        public void OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed) => heard.Add($"{player.Number} says {changed["say"]}");
        public void OnRaised(byte code, object content, int sender) => heard.Add($"{sender} raises {code} {content}");

        /// <summary>Everything since the last question.</summary>
        public string Heard()
        {
            // Joins the entries in the order they came, then forgets them. Each comparison
            // therefore covers only what is new.
            var all = string.Join(", ", heard);
            heard.Clear();
            return all;
        }
    }

    /// <summary>The rooms, and all who are linked to them, on a clock of their own.</summary>
    sealed class Hall
    {
        public readonly Rooms rooms;
        public readonly List<Guest> guests = [];
        /// <summary>
        /// Shared by the rooms and the links, which read it through functions and so see each step.
        /// </summary>
        public double now = 1000;

        public Hall() => rooms = new(() => now);

        /// <summary>
        /// Moves in tenths of a second, the rooms first and then the guests in the order of the
        /// list. The default is a single round, enough for a request and its answer.
        /// </summary>
        public void Step(double seconds = 0.1)
        {
            for (var end = now + seconds; now < end; now += 0.1)
            {
                rooms.Step();
                guests.ForEach(static guest => guest.link.Step());
            }
        }
    }

    static Dictionary<string, object> Say(string text) => new() { ["say"] = text };

    [Fact]
    public void A_room_has_one_order_one_clock_and_one_master()
    {
        var hall = new Hall();
        Guest ann = new(hall, "ann"), bob = new(hall, "bob"), cid = new(hall, "cid");
        ann.link.SetMine(Say("hi"));
        // There is no room yet, so the search fails; it does not open one.
        ann.link.JoinRandom(new() { ["a2"] = 5 }, 2);
        hall.Step();
        Assert.Equal("no Random", ann.Heard());
        ann.link.Create(null, 2, new() { ["a2"] = 5 });
        hall.Step(3);
        // Both ask in the same step for the one free place, and the one who asked first gets it.
        bob.link.JoinRandom(new() { ["a2"] = 5 }, 2);
        cid.link.JoinRandom(new() { ["a2"] = 5 }, 2); // the last place goes to one
        hall.Step();
        Assert.Equal("in with , 2 came", ann.Heard());
        Assert.Equal("in with 1hi", bob.Heard());
        Assert.Equal("no Random", cid.Heard());
        Assert.True(ann.link.IsMaster && !bob.link.IsMaster);
        Assert.InRange(Math.Abs(ann.link.Clock - bob.link.Clock), 0, 0.05);
        // The room's clock starts with the room, not with the hall's 1000, and reads the same for
        // both guests.
        Assert.InRange(ann.link.Clock, 3, 3.5);

        ann.link.SetMine(Say("a"));
        // No step in between: a player hears of his own change at once, the others only when it
        // has travelled.
        Assert.Equal("1 says a", ann.Heard());
        bob.link.SetMine(Say("b"));
        ann.link.Raise(1, "waves");
        hall.Step();
        Assert.Equal("2 says b", ann.Heard());
        // His own change comes first, then ann's two messages in the order she sent them. She does
        // not hear her own raise.
        Assert.Equal("2 says b, 1 says a, 1 raises 1 waves", bob.Heard());

        ann.link.Disconnect(); // on purpose: his place is free at once
        hall.Step();
        Assert.Equal("master changed, 1 left", bob.Heard());
        // The newcomer becomes number 3 although number 1 is free; numbers are not given out
        // again.
        cid.link.Join(bob.link.Room);
        hall.Step();
        Assert.Equal("3 came", bob.Heard());
    }

    [Fact]
    public void A_lost_link_keeps_its_place_for_half_a_minute()
    {
        var hall = new Hall();
        Guest ann = new(hall, "ann"), bob = new(hall, "bob");
        ann.link.Create("123", 2);
        hall.Step();
        bob.link.Join("123");
        hall.Step();
        Assert.Equal("in with 1", bob.Heard());
        ann.Heard();

        hall.guests.Remove(bob); // silent for too long
        // After 11 seconds of silence he counts as away, but keeps his place; 15 more seconds do
        // not yet cost him it.
        hall.Step(11);
        Assert.Equal("2 away", ann.Heard());
        hall.Step(15);
        // Once stepped again, his link notices that it was lost. It does not come back by itself:
        // he must connect first and then rejoin.
        hall.guests.Add(bob);
        hall.Step();
        Assert.Equal("lost", bob.Heard());
        bob.Connect("bob");
        bob.link.Rejoin();
        hall.Step();
        Assert.Equal("in with 1", bob.Heard());
        Assert.Equal("2 back", ann.Heard());

        hall.guests.Remove(bob);
        // Long enough for both limits, about 10 seconds until he is away and 30 more until his
        // place is given up. Rejoining then fails.
        hall.Step(45);
        Assert.Equal("2 away, 2 left", ann.Heard());
        hall.guests.Add(bob);
        hall.Step();
        bob.Connect("bob");
        bob.link.Rejoin();
        hall.Step();
        Assert.Equal("lost, no Rejoin", bob.Heard());
    }

    /// <summary>A moment before each of them nothing has happened yet.</summary>
    [Fact]
    public void Places_and_rooms_last_as_long_as_they_should_and_no_longer()
    {
        var hall = new Hall();
        Guest ann = new(hall, "ann"), bob = new(hall, "bob"), cid = new(hall, "cid");
        // Lets time pass and returns what ann has heard in it, so that "" proves that nothing
        // happened.
        string After(double seconds)
        {
            hall.Step(seconds);
            return ann.Heard();
        }

        hall.rooms.Open("friends", 2, "1");
        hall.rooms.Open("nobody", 2, "1");
        ann.link.Join("friends");
        // Just short of the 300 seconds that an empty room lasts. Three more seconds remove
        // "nobody", while "friends" stays because ann is in it.
        Assert.Equal("in with ", After(298));
        Assert.NotNull(hall.rooms.Find("nobody"));
        After(3);
        Assert.Null(hall.rooms.Find("nobody")); // who has come may wait for longer
        bob.link.Join("friends");
        Assert.Equal("2 came", After(0.2));
        // The second round shows that coming back starts the limits afresh. Silent for 8.8 seconds
        // he is still there, after 10.3 he is away, and after 38.3 he can still return.
        for (var time = 0; time < 2; time++)
        {
            hall.guests.Remove(bob);
            Assert.Equal("", After(8.8));
            Assert.Equal("2 away", After(1.5));
            Assert.Equal("", After(28));
            hall.guests.Add(bob);
            hall.Step();
            bob.Connect("bob");
            bob.link.Rejoin();
            Assert.Equal("2 back", After(0.2));
        }
        hall.guests.Remove(bob);
        After(11);
        cid.link.Join("friends");
        // The tuple is worked out from left to right, so the time passes before cid is asked what
        // he heard.
        Assert.Equal(("", "no Join"), (After(0.2), cid.Heard())); // it is still his place
        Assert.Equal("2 left", After(31));
        cid.link.Join("friends");
        Assert.Equal("3 came", After(0.2));
    }

    [Fact]
    public void Who_comes_while_the_master_is_away_leads_until_he_is_back()
    {
        var hall = new Hall();
        Guest ann = new(hall, "ann"), bob = new(hall, "bob");
        ann.link.Create("code", 3);
        hall.Step();
        hall.guests.Remove(ann);
        hall.Step(11);
        bob.link.Join("code");
        hall.Step();
        // The room stays with ann away in it, and bob, who came later, is master in the meantime.
        // On her return she takes over again.
        Assert.Equal((true, true), (bob.link.IsMaster, bob.link.Others[0].IsAway));
        hall.guests.Add(ann);
        hall.Step();
        ann.Connect("ann");
        ann.link.Rejoin();
        hall.Step();
        Assert.Equal((true, false, false), (ann.link.IsMaster, bob.link.IsMaster, bob.link.Others[0].IsAway));
    }

    /// <summary>Each of them asks for what another has just left, opened or closed.</summary>
    [Fact]
    public void Whoever_has_left_gets_into_any_room_that_has_a_place_for_him()
    {
        var hall = new Hall();
        Guest ann = new(hall, "ann"), bob = new(hall, "bob"), cid = new(hall, "cid");
        Dictionary<string, object> two = new() { ["a2"] = 5 }, other = new() { ["a2"] = 6 };
        // Forgets what the guest heard before, lets the request travel, and returns only its
        // effect. The guest asked need not be the one who acts: ann reports that bob has left.
        string Ask(Guest guest, Action ask)
        {
            guest.Heard();
            ask();
            hall.Step();
            return guest.Heard();
        }

        // The second round uses the same code and the same links again, which works only if the
        // first has left nothing behind.
        for (var time = 0; time < 2; time++)
        {
            Assert.Equal("in with ", Ask(ann, () => ann.link.Create("code", 2)));
            Assert.Equal("no Create", Ask(bob, () => bob.link.Create("code", 2)));
            Assert.Equal("no Random", Ask(bob, () => bob.link.JoinRandom([], 2))); // a room with a code is not found by chance
            Assert.Equal("in with 1", Ask(bob, () => bob.link.Join("code")));
            Assert.Equal("no Join", Ask(cid, () => cid.link.Join("code")));
            Assert.Equal("2 left", Ask(ann, () => bob.link.Leave()));
            // Gives the room properties and opens it to the random search. It is found only if
            // both match: a2 must be 5 and the size 2, so 6 or a size of 4 finds nothing.
            Assert.Equal("", Ask(ann, () => ann.link.SetRoom(two, isOpen: true)));
            Assert.Equal("no Random", Ask(cid, () => cid.link.JoinRandom(other, 2)));
            Assert.Equal("no Random", Ask(cid, () => cid.link.JoinRandom(two, 4)));
            Assert.Equal("in with 1", Ask(cid, () => cid.link.JoinRandom(two, 2)));
            Assert.Equal("3 left", Ask(ann, () => cid.link.Leave()));
            // Closed, the room refuses even someone who knows its code, though a place is free.
            Assert.Equal("", Ask(ann, () => ann.link.SetRoom([], isOpen: false)));
            Assert.Equal("no Join", Ask(bob, () => bob.link.Join("code")));
            Assert.Equal("", Ask(ann, () => ann.link.Leave()));
            Assert.Null(hall.rooms.Find("code"));
            Assert.Equal("no Rejoin", Ask(ann, () => ann.link.Rejoin()));
        }
        // A room may have 1 to 8 places; 0 and 9 lie just outside and are refused.
        foreach (var (places, heard) in new[] { (0, "no Create"), (9, "no Create"), (1, "in with "), (8, "in with ") })
        {
            Assert.Equal(heard, Ask(ann, () => ann.link.Create(null, places)));
            ann.link.Leave();
        }
        cid.link.Connect(hall.rooms.Connect, "cid", "CID", "2");
        Ask(ann, () => ann.link.Create("new", 2));
        hall.Step();
        Assert.Equal("no Join", Ask(cid, () => cid.link.Join("new"))); // his program is another one
    }

    [Fact]
    public void Nothing_but_whole_tables_of_plain_values_travels()
    {
        // One value of each kind the table can carry, with null, an empty text, a letter beyond
        // ASCII and a table within the table.
        Dictionary<string, object> table = new()
        {
            ["none"] = null, ["flag"] = true, ["int"] = -7, ["float"] = 1.5f, ["double"] = 2.25, ["text"] = "é", ["byte"] = (byte)9,
            ["ints"] = new[] { 1, 2 }, ["floats"] = new[] { 0.5f }, ["texts"] = new[] { "a", "" }, ["in"] = new Dictionary<string, object> { ["x"] = 1 },
        };
        var message = PlainTable.Write(table);
        Assert.Equal(table, PlainTable.Read(message));
        // A message cut off anywhere, even to nothing, must give null and not half a table.
        for (var length = 0; length < message.Length; length++)
            Assert.Null(PlainTable.Read(message[..length]));
        var chance = new Random(4);
        for (var i = 0; i < 2000; i++)
        {
            // Each round spoils one byte of a fresh copy, so damage does not add up. The seed is
            // fixed, which makes a failure repeatable.
            var broken = (byte[])message.Clone();
            broken[chance.Next(broken.Length)] = (byte)chance.Next(256);
            PlainTable.Read(broken); // whatever comes out, nothing is thrown
        }
    }
}
