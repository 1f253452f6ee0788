/*
 * Shows one portrait of the list in UISocialVote, found by currentId, and takes votes for it. Show
 * sets the index first, then Setup fills in the picture, texts and button before the popup opens;
 * Turn and ClickVote run Setup again. SwipeArea turns touches into Tap, Turn or Hide and the wheel
 * into Zoom, while OnFrame reads the arrow keys. A vote can change the filtered list under the
 * popup, so the index is wrapped and an empty list is checked for.
 */
namespace Torvane;

/// <summary>
/// One portrait alone: who made it, what it shows, and the button that gives it the
/// player's vote. A swipe or an arrow key leads to the next, a swipe down back to all.
/// The wheel brings it nearer, a tap hides what is written, and two of them are a vote.
/// </summary>
public sealed class UISocialVoteDraw : SingletonPopup<UISocialVoteDraw>
{
    const float Wide = 620, High = 868, Swipe = 60, DoubleTap = 0.3f, Nearest = 3, VoteSeen = 1;

    public WebImage rawImage;
    public Label txtCountVote, txtAuthor, txtDescription;
    public PushButton btnVote;
    public Sheet objInformation;
    public Icon imgItemVote;

    /// <summary>Among those that the list shows.</summary>
    public int currentId;

    /// <summary>
    /// So far back that the first tap can never count as the second of a pair.
    /// </summary>
    double lastClickTime = double.MinValue;

    static List<SocialVoteItem> All => UISocialVote.Instance.Shown;

    /// <summary>
    /// Wraps an index that the list has outrun: at index 4 with four portraits left, 4 % 4 shows
    /// the first. Null for an empty list, which also keeps the remainder from dividing by zero.
    /// </summary>
    SocialVoteItem Item => All.Count == 0 ? null : All[currentId % All.Count];

    public static void Show(int index)
    {
        Instance.currentId = index;
        Instance.Setup();
        Instance.Open();
    }

    public void ClickVote()
    {
        if (Item is not { } item)
            return;
        SocialVoteManager.Vote(item);
        // The list behind is brought up to date before its length is checked. If it has become
        // empty, there is no portrait left to show and the popup closes.
        UISocialVote.Refresh();
        if (All.Count == 0)
            Hide();
        else
            Setup();
    }

    public void Turn(int step)
    {
        if (All.Count == 0)
            return;
        // Adding the count keeps a step back from going negative: from 0 of 5, (0 - 1 + 5) % 5
        // gives 4, the last one.
        currentId = (currentId + step + All.Count) % All.Count;
        // The next portrait starts at its normal size, however near the last one was.
        rawImage.Transform.LocalScale = Vector2.One;
        Setup();
    }

    public void Tap()
    {
        var isDouble = Time.Real - lastClickTime <= DoubleTap;
        lastClickTime = Time.Real;
        // The first tap acts at once, without waiting for a second, so a double tap switches the
        // texts once and then votes. When the vote is over, the second tap does nothing.
        if (!isDouble)
            objInformation.Host.SetActive(!objInformation.Host.ActiveSelf);
        else if (!SocialVoteManager.IsOver)
            ClickVote();
    }

    /// <summary>
    /// Each notch multiplies by 1.15, so two from normal size give 1.3225. It stays between 1 and
    /// 3, and a negative number takes it back.
    /// </summary>
    public void Zoom(float notches) => rawImage.Transform.LocalScale = new(Math.Clamp(rawImage.Transform.LocalScale.X * MathF.Pow(1.15f, notches), 1, Nearest));

    protected override Element Build() => new Sheet("Portrait", dark: 0.85f)
    {
        new Sheet("Frame") { new ClipBox(), new WebImage("vote/first-light", Wide, High, "Vote").Out(out rawImage) }.Sized(Wide, High).At(0, 120),
        new Icon("heart", 220).At(0, 120).Hidden().Out(out imgItemVote),
        new SwipeArea(Wide, High) { ui = this }.At(0, 120),
        new CloseButton(Hide).Pin(1, 1).At(-20, -20),
        new IconButton("back", () => Turn(-1), 72).At(-306, 120),
        new IconButton("next", () => Turn(1), 72).At(306, 120),
        new Sheet("Information")
        {
            new Label("", 28, width: 620, height: 40) { Outline = 3 }.At(0, -346).Out(out txtDescription),
            new Label("", 23, Ink.Ice, 400, 34, Align.Left) { Rich = false }.At(-110, -392).Out(out txtAuthor),
            new Row(8) { new Icon("heart", 36), new Label("", 30, Ink.Gold).Out(out txtCountVote) }.At(260, -392),
        }.Out(out objInformation),
        new MainButton("", ClickVote, 420, 112).At(0, -488).Out(out btnVote),
    };

    protected override void OnFrame()
    {
        if (Input.Down(Key.Left))
            Turn(-1);
        else if (Input.Down(Key.Right))
            Turn(1);
    }

    void Setup()
    {
        if (Item is not { } item)
            return;
        rawImage.Address = item.url;
        (txtDescription.Text, txtAuthor.Text, txtCountVote.Text) = (item.des, item.at, $"{item.c}");
        var isVoted = SocialVoteManager.data.voted.Contains(item.id);
        btnVote.Text = Text(isVoted ? "txt_voted" : "btn_vote_now");
        // Stops the timer of an earlier call, which would otherwise hide the heart of this
        // portrait too soon.
        Cancel(HideMark);
        imgItemVote.Host.SetActive(isVoted);
        if (isVoted)
        {
            imgItemVote.Transform.PunchScale(0.3f, 0.4f).Unscaled();
            After(VoteSeen, HideMark);
        }
        // Closed when the vote is over, or when this portrait has no vote and none are left. One
        // that has a vote stays open to presses while the vote runs, even with none left.
        btnVote.IsClosed = SocialVoteManager.IsOver || !isVoted && SocialVoteManager.VotesLeft == 0;
    }

    void HideMark() => imgItemVote.Host.SetActive(false);

    /// <summary>Tells what a finger has done on it, once, when it is lifted.</summary>
    sealed class SwipeArea : Element, IPress, IWheel
    {
        /// <summary>
        /// Must be set by whoever creates the area, since all that it recognises is passed on to
        /// it.
        /// </summary>
        public UISocialVoteDraw ui;

        Vector2 from;

        public SwipeArea() { }

        public SwipeArea(float width, float height) : base("Swipe", width, height) => TakesPresses = true;

        public void OnPointerDown(Touch touch) => from = touch.On(Transform);

        public void OnPointerUp(Touch touch)
        {
            var moved = touch.On(Transform) - from;
            // Less than 60 in all is a tap. Beyond that the longer direction decides: (-80, 20) is
            // sideways and to the left, so it turns to the next. Downwards closes, and a long move
            // upwards does nothing.
            if (moved.Length() < Swipe)
                ui.Tap();
            else if (Math.Abs(moved.X) > Math.Abs(moved.Y))
                ui.Turn(moved.X < 0 ? 1 : -1);
            else if (moved.Y < 0)
                ui.Hide();
        }

        public bool OnWheel(float notches)
        {
            ui.Zoom(notches);
            return true;
        }
    }
}
