/*
 * Lays out three sockets, stars and names, and either shows the won stars at once or lets them
 * fall. Show sets a plain count; Celebrate hides all and sets a timer for each star, which runs
 * Drop and then Strike. Land cuts that short and puts the counted stars in place. The tweens run
 * on unscaled time.
 */
namespace Torvane;

/// <summary>
/// The three stars of a level over its result, one for each difficulty. Those won fall into their places one after the other, each with a blow.
/// </summary>
public sealed class StarCrown : Element
{
    const float Fall = 0.22f, Gap = 0.32f;
    const int Sparks = 14;

    static readonly (float X, float Y, float Size, float Turn)[] places = [(-176, -16, 164, 14), (0, 20, 208, 0), (176, -16, 164, -14)];
    static readonly Look light = new() { Additive = 1 };

    public List<Image> stars = [];

    /// <summary>What trembles when a star lands.</summary>
    public RectTransform shaken;

    /// <summary>
    /// These run parallel to stars and places: one index means the same difficulty in all of them.
    /// </summary>
    readonly List<Element> sockets = [], names = [];
    Action<int> whenLanded;
    /// <summary>
    /// How many stars are won, not how many have landed; Land relies on it to know which are still
    /// to come.
    /// </summary>
    int count;

    StarCrown() { }

    public StarCrown(int count = 0) : base("Stars", 540, 230)
    {
        foreach (var (x, y, size, turn) in places)
        {
            var socket = new Image("ui/result/star-socket", size, size).Turned(turn).At(x, y);
            sockets.Add(socket);
            Add(socket);
        }
        foreach (var (x, y, size, turn) in places)
        {
            var star = new Image("ui/result/star", size, size).Turned(turn).At(x, y);
            stars.Add(star);
            Add(star);
        }
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, size, turn) = places[i];
            var name = new Label(DifficultyTile.NameOf(i), 21, Ink.Ice) { Outline = 3.5f }.Turned(turn).At(x, y - size * 0.3f);
            names.Add(name);
            Add(name);
        }
        Show(count);
    }

    /// <summary>Only stars that the player could win by now have a place. A single one stands in the middle.</summary>
    public void MakeRoom(int most)
    {
        for (var i = 0; i < places.Length; i++)
        {
            sockets[i].Host.SetActive(i < most);
            names[i].Host.SetActive(i < most);
        }
        // Starts from the first place each time, so a later call with more room moves the star
        // back to the side. A single one gets x 0 and no turn, but keeps its y of -16 and its size
        // of 164.
        var (x, y, size, turn) = places[0];
        if (most == 1)
            (x, turn) = (0, 0);
        stars[0].Turned(turn).At(x, y);
        sockets[0].Turned(turn).At(x, y);
        names[0].Turned(turn).At(x, y - size * 0.3f);
    }

    public void Show(int count)
    {
        // Keeps the count from 0 to 3, so that no index runs past the lists.
        this.count = Math.Clamp(count, 0, stars.Count);
        for (var i = 0; i < stars.Count; i++)
            stars[i].Host.SetActive(i < this.count);
    }

    /// <summary>Answers when the last one has landed.</summary>
    /// <param name="whenLanded">Hears of each star, from 0.</param>
    public float Celebrate(int count, float delay, Action<int> whenLanded = null)
    {
        // Show(0) also sets the count to 0, so the real count has to be written after it.
        Show(0);
        this.count = Math.Clamp(count, 0, stars.Count);
        this.whenLanded = whenLanded;
        for (var i = 0; i < this.count; i++)
        {
            // A copy for each pass: the callback runs later, when the loop's own variable has
            // moved on.
            var star = i;
            Tweens.Wait(this, delay + i * Gap).Unscaled().Then(() => Drop(star));
        }
        // Three stars after a delay of 0.5 give 0.5 + 2 * 0.32 + 0.22 = 1.36 seconds. With no
        // stars it is still the delay and one fall.
        return delay + Math.Max(0, this.count - 1) * Gap + Fall;
    }

    /// <summary>All that are still to come are in their places.</summary>
    public void Land()
    {
        // The waits belong to the crown, the fade to the star and the fall to its transform, so
        // all three are stopped before the end state is written. Land itself does not call
        // whenLanded.
        Tweens.Stop(this);
        for (var i = 0; i < count; i++)
        {
            Tweens.Stop(stars[i]);
            Tweens.Stop(stars[i].Transform);
            stars[i].Host.SetActive(true);
            stars[i].Transform.LocalScale = Vector2.One;
            stars[i].Tint = Color.White;
        }
    }

    void Drop(int index)
    {
        var star = stars[index];
        star.Host.SetActive(true);
        star.Transform.LocalScale = new(3.4f);
        star.Tint = Color.White.Fade(0);
        star.FadeTo(1, Fall * 0.6f).Unscaled();
        star.Transform.ScaleTo(1, Fall).With(Ease.InQuad).Unscaled().Then(() => Strike(index));
    }

    void Strike(int index)
    {
        var star = stars[index];
        SoundManager.instance.PlaySoundUI($"Star {index + 1}", false, true);
        star.Transform.PunchScale(-0.16f, 0.35f, 4).Unscaled();
        if (shaken != null)
        {
            // Blows come 0.32 seconds apart but a shake lasts 0.35, so the last one may still run.
            // Without the reset the next would start from a tilted rest.
            Tweens.Stop(shaken);
            shaken.LocalRotation = 0;
            shaken.PunchTurn(index switch { 0 => 1.6f, 1 => 0.7f, _ => -1.6f }, 0.35f, 5).Unscaled();
        }
        // Taken from the star itself, so the flashes and sparks of the middle one, 208 wide, are
        // larger than those of the 164 wide sides.
        var size = star.Rect.Width;
        Flash("ui/glow", size * 1.2f, 2.2f, 0.45f, Ink.Gold);
        Flash("engine/ring", size * 0.7f, 2.6f, 0.5f, Color.Hex("#FFF3C2"));
        star.Host.Add(new SceneObject("Sparks", transform: new RectTransform())
        {
            new Particles("ui/icons/star")
            {
                Loop = false, Bursts = [new(Sparks)], Lifetime = (0.4f, 0.8f), Speed = (300, 760), Size = (16, 38), Spin = (-360, 360), Drag = 2.5f,
                Gravity = new(0, -900), From = Emitter.Circle(size * 0.25f),
                Colors = new() { { 0, Color.White }, { 0.7f, Color.White }, { 1, Color.White.Fade(0) } }, Unscaled = true,
            },
        });
        whenLanded?.Invoke(index);

        void Flash(string picture, float width, float grown, float seconds, Color tint)
        {
            // Added to the crown and not to the star, so the star's own punch does not scale it;
            // it removes itself once faded.
            var flash = new Image(picture, width, width, tint) { Look = light }.At(star.Rect.AnchoredPosition.X, star.Rect.AnchoredPosition.Y);
            Add(flash);
            flash.Transform.ScaleTo(grown, seconds).With(Ease.OutCubic).Unscaled();
            flash.FadeTo(0, seconds).Unscaled().Then(flash.Host.DestroyNow);
        }
    }
}
