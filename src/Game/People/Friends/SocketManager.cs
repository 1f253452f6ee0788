namespace Torvane;

/// <summary>
/// The line to the player's friends. It opens with the home screen from <see cref="FirstLevel"/> on, logs in whenever it opens, and comes
/// back by itself when it was cut. Whoever asks something hears within <see cref="Patience"/> seconds, whatever becomes of the line.
/// </summary>
public sealed partial class SocketManager : TSingleton<SocketManager>
{
    public const int FirstLevel = 10;
    const float Patience = 10, Ping = 10, ShortestPause = 10, LongestPause = 300;

    /// <param name="Answer">The number of what is waited for.</param>
    sealed record Question(int Answer, Action Then, Action Fail);

    /// <summary>Notices that were shown since the player last looked.</summary>
    public static int turnIgnoreNoti;

    /// <summary>Somebody came, went or wrote. The screens of friends listen.</summary>
    public static event Action Changed;

    static readonly List<Question> asked = [];
    static WebSocket client;
    static float pause = ShortestPause;

    public static bool IsOpen => client is { IsOpen: true };

    /// <summary>Opens the line, or leaves it as it is.</summary>
    public static void Login()
    {
        if (ItemManager.PlayerLevel >= FirstLevel && client == null)
            Instance.Connect();
    }

    /// <summary>The player does not want to wait until it comes back by itself. He sees how long it is tried.</summary>
    public static void Retry()
    {
        Login();
        UIRetryConnect.Show();
        Instance.Run(ShowRetry(UIRetryConnect.Instance, Time.Real));
    }

    static IEnumerator<Wait> ShowRetry(UIRetryConnect ui, double since)
    {
        const float Seen = 0.5f;
        ui.txtStatus.Text = Text("msg_connecting_server");
        for (double tried = 0; ui != null && (tried < Seen || client != null && !IsOpen && tried < Patience); tried = Time.Real - since)
        {
            ui.progBar.Jump((float)tried / Patience);
            ui.txtTime.Text = ((int)(Patience - tried)).ToStringMMSS();
            yield return Wait.Frame;
        }
        if (ui != null)
            ui.Hide();
    }

    protected override void OnBegin() => Every(Ping, Ping, static () =>
    {
        if (IsOpen)
            client.Send("{\"c\":1}");
    });

    void Connect()
    {
        const string Path = "/ws210727";
        var line = client = new(Hosts.Address(0).Replace("http", "ws", StringComparison.Ordinal) + Path);
        line.Opened += () =>
        {
            pause = ShortestPause;
            Ask(new LoginReq { k = GAMESTATE.user_id, n = GAMESTATE.name, a = GAMESTATE.Us.offlineAvatar, ps = SyncUtils.GetPassword(), dv = SyncUtils.GetDeviceId() }, 101, static () =>
            {
                ReadListFollow();
                FollowInviter();
            });
        };
        line.Received += Hear;
        line.Closed += _ =>
        {
            if (client != line)
                return;
            client = null;
            DataStorage.listUserOnline.Clear();
            while (asked.Count > 0)
                End(asked[0], isAnswered: false);
            Changed?.Invoke();
            Run(ComeBack());
        };
        line.Connect();
    }

    IEnumerator<Wait> ComeBack()
    {
        yield return Wait.Real(pause);
        pause = Math.Min(pause * 2, LongestPause);
        while (GameManager.hasInstance)
            yield return Wait.Frame;
        Login();
    }

    /// <summary>False where the line is closed: then nothing was sent.</summary>
    static bool Send(SocialText text)
    {
        if (!IsOpen)
            return false;
        client.Send(Wire.ToText(text));
        return true;
    }

    /// <param name="answer">The number of the text that answers it.</param>
    static void Ask(SocialText text, int answer, Action then, Action fail = null, float patience = Patience)
    {
        if (!Send(text))
        {
            fail?.Invoke();
            return;
        }
        var question = new Question(answer, then, fail);
        asked.Add(question);
        Instance.Run(GiveUp());

        IEnumerator<Wait> GiveUp()
        {
            yield return Wait.Real(patience);
            End(question, isAnswered: false);
        }
    }

    static void End(Question question, bool isAnswered)
    {
        if (asked.Remove(question))
            (isAnswered ? question.Then : question.Fail)?.Invoke();
    }

    /// <summary>Answers of a kind come in the order of their questions.</summary>
    static void Answer(int number, bool isGranted = true)
    {
        if (asked.Find(question => question.Answer == number) is { } question)
            End(question, isGranted);
    }

    static void Hear(string text)
    {
        switch (Wire.FromText<SocialText>(text)?.c)
        {
            case 2 when Wire.FromText<SearchOtherRes>(text) is { } found:
                DataStorage.resultSearch = found.us ?? [];
                Answer(2);
                break;
            case 3 when Wire.FromText<InvitePvPRes>(text) is { } challenge:
                Offer(challenge);
                break;
            case 4 when Wire.FromText<AcceptPvPRes>(text) is { } accepted:
                room = accepted.r;
                Answer(4);
                break;
            case 5 when Wire.FromText<ReadListFollowRes>(text) is { } friends:
                DataStorage.listUserOnline = [.. (friends.us ?? []).Concat(friends.rUs ?? []).DistinctBy(static user => user.k)];
                break;
            case 6 when Wire.FromText<ChatReceipt>(text) is { fK: not null } line:
                DataStorage.Keep(line, line.fK);
                if (DataStorage.IsFriend(line.fK))
                    TellOfMessage(line);
                break;
            case 7 when Wire.FromText<UserStatus>(text) is { k: not null } status:
                Take(status);
                break;
            case 101 when Wire.FromText<SocketResBase>(text) is { } result:
                Answer(101, result.s == 0);
                break;
            default:
                return;
        }
        Changed?.Invoke();
    }

    static void Take(UserStatus status)
    {
        var isKnown = DataStorage.IsOnline(status.k);
        if (status.ol && !isKnown)
        {
            DataStorage.listUserOnline.Add(new(status.k, status.n, status.a));
            TellOfStatus(status);
        }
        else if (!status.ol)
            DataStorage.listUserOnline.RemoveAll(user => user.k == status.k);
    }
}
