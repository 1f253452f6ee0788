namespace Torvane;

/// <summary>
/// The opening of a chest, over the whole screen: it drops, trembles and springs open, and its things fly out one after another. They are the player's already;
/// a press skips the show, and the next one ends it.
/// </summary>
public sealed class ChestOpening : Sheet
{
    // Who hammers on the button has bright chests jump in and out, and more than three flashes a second can harm.
    // One that comes so soon after the last does not bounce, and is not skipped before it was seen.
    const float Unseen = 0.25f, Soon = 1;

    const float Drop = 0.34f, Trembling = 0.75f, Between = 0.16f, Flight = 0.42f, ChestY = -190, Bottom = 130;

    /// <summary>The size of what comes out.</summary>
    public const float Cell = 124;

    static readonly Look light = new() { Additive = 1 };

    public MainButton again;
    public List<Element> things = [];

    readonly Button ground;
    readonly ChestPicture chest;
    readonly Rays rays;
    readonly SceneObject sparkling;
    readonly Particles sparks;
    readonly Label hint;
    readonly List<Vector2> places = [];
    float scale; // of the things
    double begun = -Soon;
    bool isHasty;
    Action ended, more;
    Routine show;

    public ChestOpening() : base("Opening", dark: 0.94f)
    {
        Add(new Button(1440, 2560, GoOn) { TakesHaste = true }.Out(out ground));
        Add(new Rays(900).At(0, ChestY + 60).Out(out rays));
        Add(new ChestPicture(380).At(0, ChestY).Out(out chest));
        sparkling = new("Sparks", transform: new RectTransform())
        {
            new Particles("engine/spark")
            {
                Bursts = [new(46)], From = Emitter.Cone(70), Lifetime = (0.5f, 1.2f), Speed = (300, 900), Size = (14, 34), Gravity = new(0, -300),
                Look = light, Loop = false, Unscaled = true, InWorld = false,
            }.Out(out sparks),
        };
        Add(sparkling);
        ((RectTransform)sparkling.Transform).AnchoredPosition = new(0, ChestY + 60);
        Add(new Label(Text("txt_tap_to_go_on"), 26, Ink.Dim).At(0, -394).Out(out hint));
        Add(new MainButton(Text("btn_open_another"), OpenMore, 400) { TakesHaste = true }.At(0, -470).Out(out again));
        Host.SetActive(false);
    }

    /// <summary>So many seconds after everything has landed it ends by itself; 0 waits for a press.</summary>
    public float Seen { get; init; }

    public bool IsOpen => Host.Active;

    public bool IsFlying => show != null;

    /// <summary>Opens another one, else goes on.</summary>
    public Button EnterButton => again.Host.Active ? again : ground;

    /// <param name="made">What came out, not yet placed.</param>
    /// <param name="more">Opens another one; none where there is none.</param>
    /// <param name="ended">Once the player has seen it all.</param>
    public void Show(TypeChest type, IEnumerable<Element> made, Action more, Action ended)
    {
        Clear();
        (this.more, this.ended) = (more, ended);
        Host.SetActive(true);
        chest.Chest = type;
        rays.Tint = ChestPicture.LightOf(type).Fade(0.6f);
        sparks.StartColor = ChestPicture.LightOf(type);
        foreach (var thing in made)
        {
            things.Add(thing);
            Add(thing);
            thing.Transform.LocalScale = Vector2.Zero;
        }
        Place();
        rays.Host.SetActive(false);
        sparkling.SetActive(false);
        hint.Host.SetActive(false);
        again.Host.SetActive(false);
        show = Run(Play());
    }

    /// <summary>Skips what still moves, else ends it.</summary>
    public void GoOn()
    {
        if (IsFlying)
        {
            if (isHasty && Time.Real - begun < Unseen)
                return;
            Halt(show);
            Land();
        }
        else if (IsOpen)
        {
            Host.SetActive(false);
            Clear();
            ended?.Invoke();
        }
    }

    void OpenMore() => more?.Invoke();

    IEnumerator<Wait> Play()
    {
        (isHasty, begun) = (Time.Real - begun < Soon, Time.Real);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_OPEN_CHEST);
        chest.Rect.AnchoredPosition = new(0, ChestY + 700);
        chest.Rect.AnchoredMoveTo(new Vector2(0, ChestY), Drop).With(isHasty ? Ease.OutCubic : Ease.OutBounce).Unscaled();
        yield return Wait.Real(Drop);
        chest.Tremble(Trembling);
        yield return Wait.Real(Trembling);
        chest.Spring();
        sparkling.SetActive(true);
        sparks.Play();
        rays.Host.SetActive(true);
        rays.Transform.LocalScale = new(0.3f);
        rays.Transform.ScaleTo(1, 0.5f).With(Ease.OutBack).Unscaled();
        chest.Transform.PunchScale(0.12f, 0.4f, 5).Unscaled();
        UIRewardAll.Vibrate(1);
        for (var i = 0; i < things.Count; i++)
        {
            Fly(things[i], places[i]);
            yield return Wait.Real(Between);
        }
        yield return Wait.Real(Flight);
        Land();
    }

    void Fly(Element thing, Vector2 to)
    {
        SoundManager.instance.PlaySoundUI("Card Deal", false, true);
        thing.Rect.AnchoredPosition = new(0, ChestY + 50);
        thing.Rect.AnchoredMoveXTo(to.X, Flight).With(Ease.OutQuad).Unscaled();
        thing.Rect.AnchoredMoveYTo(to.Y, Flight).With(Ease.OutBack).Unscaled();
        thing.Transform.LocalTurnTo(0, Flight).From(40).Unscaled();
        thing.Transform.ScaleTo(scale, Flight).With(Ease.OutBack).Unscaled();
    }

    /// <summary>All lies where it belongs.</summary>
    void Land()
    {
        show = null;
        GoldInapp.Hold(false);
        Tweens.Stop(chest.Rect);
        chest.Rect.AnchoredPosition = new(0, ChestY);
        chest.Spring();
        rays.Host.SetActive(true);
        for (var i = 0; i < things.Count; i++)
        {
            Tweens.Stop(things[i].Rect);
            Tweens.Stop(things[i].Transform);
            things[i].Rect.AnchoredPosition = places[i];
            (things[i].Transform.LocalRotation, things[i].Transform.LocalScale) = (0, new(scale));
        }
        SoundManager.instance.PlaySoundUI("Reward");
        again.Host.SetActive(more != null);
        hint.Host.SetActive(true);
        if (Seen > 0)
            Tweens.Wait(this, Seen).Unscaled().Then(GoOn);
    }

    /// <summary>Up to three rows of five above the chest, the last one in the middle. More things are smaller, and seven in a row.</summary>
    void Place()
    {
        const int Usual = 5, Rows = 3;
        const float Gap = 10;
        places.Clear();
        var most = things.Count > Usual * Rows ? 7 : Usual;
        scale = (float)Usual / most;
        var rows = (things.Count + most - 1) / most;
        for (var i = 0; i < things.Count; i++)
        {
            var (row, inRow) = (i / most, Math.Min(most, things.Count - i / most * most));
            places.Add(new((i % most - (inRow - 1) / 2f) * (Cell + Gap) * scale,
                Bottom + 60 + ((rows - 1 - row) * (things[i].Rect.Height + 2 * Gap) + things[i].Rect.Height / 2) * scale));
        }
    }

    void Clear()
    {
        if (show != null)
            Halt(show);
        show = null;
        Tweens.Stop(this);
        foreach (var thing in things)
            thing.Host.DestroyNow();
        things.Clear();
    }
}
