using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>
/// A rival whom the local world sends into a room. He has no game: he only publishes
/// what a player would publish, and the player's own rules find the result. He comes
/// a moment after the room opens, loads, flies, and perhaps stays for a rematch.
/// </summary>
public sealed partial class RoomBot : RoomGuest
{
    enum Stage { Coming, Waiting, Loading, Ready, Flying, Done }

    const double Patience = 40;

    readonly Person person;
    readonly RandomStream chance;
    readonly Func<double> clock;

    /// <summary>What is still to come, and when.</summary>
    readonly List<(double When, Action Do)> plans = [];

    /// <summary>The others as they were last seen, by their numbers.</summary>
    readonly Dictionary<int, PvPPlayerData> others = [];

    Stage stage;
    double since;
    bool isBack, staysOn;

    RoomBot(Func<Action<byte[]>, Action<byte[]>> service, Func<double> clock, Person person, PvPPlayerData player) : base(service, clock, Describe(person, player))
    {
        (this.person, this.clock, since) = (person, clock, clock());
        chance = new((int)(int.MaxValue * person.Luck($"match {since:0.000}")));
    }

    public bool IsGone { get; private set; }

    double Now => clock();

    IEnumerable<RoomPlayer> Humans => Link.Others.Where(static player => !IsBot(player.Id));

    PvPPlayerData Player => Humans.Select(human => others.GetValueOrDefault(human.Number)).FirstOrDefault(static player => player != null);

    public override void Step()
    {
        base.Step();
        foreach (var plan in plans.Where(plan => plan.When <= Now).ToArray())
        {
            plans.Remove(plan);
            plan.Do();
        }
        if (stage == Stage.Flying)
        {
            Fly();
            Accompany();
        }
        else if (stage != Stage.Waiting && Now - since > Patience)
            Go();
    }

    public override void OnJoined()
    {
        base.OnJoined();
        foreach (var player in Link.Others)
            See(player);
        Turn(Stage.Waiting);
    }

    public override void OnPropertiesChanged(RoomPlayer player, Dictionary<string, object> changed)
    {
        if (player.Number == Link.Me?.Number)
            return;
        See(player);
        switch ((PvPSyncDataCode)player.Get<byte>(PvPConst.KEY_EVENT_CODE))
        {
            case LoadGamePlayCompleted:
                CheckStart();
                break;
            case EndGamePlayersData when stage == Stage.Flying:
                EndMatch();
                break;
            case RequestReplay when stage is Stage.Flying or Stage.Done && !IsBot(player.Id):
                EndMatch(); // who fell early has not seen the end
                Answer();
                break;
        }
    }

    /// <summary>The waves have come: the room is full, and the battle loads after a short count.</summary>
    public override void OnRaised(byte code, object content, int sender)
    {
        if (code == PvpLogSynchronizer.ReceiveLog)
            HearReport(content, sender);
        if (code == NetworkStabilityMonitor.PingEventCode && content is int[] { Length: 2 } asked)
            Plan(Between(0.03f, 0.12f), () => Link.Raise(NetworkStabilityMonitor.PongEventCode, new[] { Link.Me?.Number ?? 0, asked[1] }));
        if (code != (byte)LevelData)
            return;
        if (isBack)
        {
            plans.Clear(); // what he wore and sent in the last match ends with it
            (Record.shipSkill, Record.isSuperWingPVP, Record.dronePvP, Record.skinDronePvP) = (PlainLook(person), false, 0, 0);
            Begin();
        }
        isBack = true;
        Record.replayAfterMath = Record.chatAfterMacth = false;
        if (Player is { } player)
            (Record.life, Record.wave, Record.waveTime, Record.matchTime, Record.isDefeat) = (Math.Max(1, player.life), 0, 0, 0, false);
        Turn(Stage.Loading);
        Plan(Between(2, 5), () =>
        {
            TakeFirstShip();
            Load();
            Turn(Stage.Ready);
            CheckStart();
        });
    }

    public override void OnPlayerLeft(RoomPlayer player)
    {
        others.Remove(player.Number);
        if (!Humans.Any())
            Go();
    }

    void CheckStart()
    {
        if (stage == Stage.Ready && Link.Others.Count == Link.Places - 1
            && Link.Others.TrueForAll(static player => player.Get<int>(PvPConst.KEY_LOAD_COMPLETED) == 1))
            TakeOff();
    }

    void EndMatch()
    {
        if (stage != Stage.Flying)
            return;
        ReportEnd();
        Land();
        Turn(Stage.Done);
        // Who does not want another match is gone before anybody asks.
        staysOn = chance.Value < 0.5f || Record.replayAfterMath;
        if (!staysOn)
            Plan(Between(5, 9), Go);
    }

    /// <summary>He wants one, too, or is gone at once: nobody waits for him in vain.</summary>
    void Answer() => Plan(Between(0.8f, 2), () =>
    {
        if (!staysOn)
        {
            Go();
            return;
        }
        Record.ownedShip = person.Ship; // as in the first waiting room
        Publish(RequestReplay);
        Load(false);
        since = Now;
    });

    void See(RoomPlayer player)
    {
        if (player.Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA) is not { } table || PvPPlayerData.Parse(table) is not { } record)
            return;
        var before = others.GetValueOrDefault(player.Number);
        others[player.Number] = record;
        if (stage == Stage.Flying && before != null)
            Notice(before, record, !IsBot(player.Id));
    }

    void Go()
    {
        if (IsGone)
            return;
        IsGone = true;
        Leave();
    }

    void Turn(Stage next) => (stage, since) = (next, Now);

    void Plan(double seconds, Action action) => plans.Add((Now + seconds, action));

    float Between(float least, float most) => least + (most - least) * chance.Value;

    static bool IsBot(string id) => People.Find(id) != null;
}
