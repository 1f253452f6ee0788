/*
 * Shows one entry of the list that UISocialVote holds and lets the player vote for it or move on.
 * Show sets the index, fills the elements through Setup and then opens the popup. Swipes, arrow
 * buttons and keys end in Turn, which moves the index and runs Setup again. The list is read anew
 * at each use, so its length may differ from one step to the next.
 */
namespace Torvane;

/// <summary>One portrait alone: who made it, what it shows, and the button that gives it the player's vote. A swipe or an arrow key leads to the next.</summary>
public sealed class UISocialVoteDraw : SingletonPopup<UISocialVoteDraw>
{
    const float Wide = 620, High = 868, Swipe = 60;

    public Image rawImage;
    public Label txtCountVote, txtAuthor, txtDescription;
    public PushButton btnVote;

    /// <summary>Among those that the list shows.</summary>
    public int currentId;

    static List<SocialVoteItem> All => UISocialVote.Instance.Shown;

    /// <summary>
    /// The remainder keeps an old index valid when the list has shrunk: index 4 in a list of four
    /// shows entry 0. An empty list gives null, for which callers must test.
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
        // The list is counted only after the vote and the refresh, since both may change what it
        // holds.
        SocialVoteManager.Vote(item);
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
        // Adding the count keeps a step back from going below zero, as % in C# keeps the sign:
        // from 0 in a list of five, (0 - 1 + 5) % 5 is 4.
        currentId = (currentId + step + All.Count) % All.Count;
        Setup();
    }

    protected override Element Build() => new Sheet("Portrait", dark: 0.85f)
    {
        new Image("vote/first-light", Wide, High).At(0, 120).Out(out rawImage),
        new SwipeArea(Wide, High) { Swiped = Turn }.At(0, 120),
        new CloseButton(Hide).Pin(1, 1).At(-20, -20),
        new IconButton("back", () => Turn(-1), 72).At(-306, 120),
        new IconButton("next", () => Turn(1), 72).At(306, 120),
        new Label("", 28, width: 620, height: 40) { Outline = 3 }.At(0, -346).Out(out txtDescription),
        new Label("", 23, Ink.Ice, 400, 34, Align.Left) { Rich = false }.At(-110, -392).Out(out txtAuthor),
        new Row(8) { new Icon("heart", 36), new Label("", 30, Ink.Gold).Out(out txtCountVote) }.At(260, -392),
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
        rawImage.Picture = Atlas.Load(item.url);
        (txtDescription.Text, txtAuthor.Text, txtCountVote.Text) = (item.des, item.at, $"{item.c}");
        // A vote already given changes only the caption; IsClosed follows IsOver alone.
        btnVote.Text = Text(SocialVoteManager.data.voted.Contains(item.id) ? "txt_voted" : "btn_vote_now");
        btnVote.IsClosed = SocialVoteManager.IsOver;
    }

    /// <summary>Tells of a finger that was drawn across it, once, when it is lifted.</summary>
    sealed class SwipeArea : Element, IPress
    {
        public Action<int> Swiped;

        float from;

        public SwipeArea() { }

        public SwipeArea(float width, float height) : base("Swipe", width, height) => TakesPresses = true;

        /// <summary>
        /// Both ends of the swipe are measured in this element's own coordinates, so that their
        /// difference can be held against the threshold.
        /// </summary>
        public void OnPointerDown(Touch touch) => from = touch.On(Transform).X;

        public void OnPointerUp(Touch touch)
        {
            // A finger moving left leads to the next entry: -80 calls Swiped(1). A move of exactly
            // 60 or less counts as no swipe.
            var moved = touch.On(Transform).X - from;
            if (Math.Abs(moved) > Swipe)
                Swiped(moved < 0 ? 1 : -1);
        }
    }
}
