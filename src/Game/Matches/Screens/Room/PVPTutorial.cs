/*
 * Plays a scripted match introduction in which nobody is really searched for, then loads the next
 * scene. Build lays out the whole scene at once, with the later parts hidden, and hands their
 * objects to the component through its fields. OnBegin starts Introduce, which only switches those
 * objects on and off, plays sounds and waits between the steps.
 */
namespace Torvane;

/// <summary>Before the very first battle, where it is shown as a match: the search for an opponent, who he is, and the count.</summary>
public sealed class PVPTutorial : Component
{
    internal const int RivalShip = 2;
    const string Next = "Level";

    public SceneObject loading, txtName, level;

    /// <summary>The three figures of the count, and what stands between the names before it.</summary>
    public SceneObject[] number = [];

    /// <summary>
    /// Takes the person of least talent, the first one on a tie. It is worked out anew at every
    /// read, so Build keeps the result to have face and name from one person.
    /// </summary>
    internal static Person Rival => People.All.MinBy(static person => person.Talent);

    [Scene("PVPTutorial")]
    static IEnumerable<SceneObject> Build()
    {
        var ui = new PVPTutorial();
        var rival = Rival;
        // Introduce relies on this order: 0 to 2 are the figures of the count, 3 is the VS.
        ui.number = [.. new[] { "3", "2", "1", "VS" }.Select(static text => new Label(text, 96, Ink.Gold, 300, 130) { Outline = 5 }.Hidden().Host)];
        var canvas = new Canvas("Tutorial match")
        {
            ui,
            new PageBackground("red-space"),
            new Sheet("Own half") { new ClipBox(), new PageBackground().At(0, 320) }.Sized(720, 640).At(0, -320),
            new Image("ui/glow", 1100, 240, Color.White.Fade(0.5f)) { Look = new() { Additive = 1 } },
            new ShipPicture(1, 0, 300).At(0, -330),
            new Sheet("Search") { new WaitSign(), new Label(Text("pvp_wait_opponent"), 30, Ink.Ice, 640, 44) { Outline = 3 }.At(0, -110) }.At(0, 330)
                .Out(out ui.loading),
            new Sheet("Rival")
            {
                new ShipPicture(RivalShip, 0, 300).Turned(180).At(0, 270),
                new Row(20) { new Face(rival.Avatar, 110, rival.Country), new Label(rival.Name, 44) { Outline = 4, Rich = false } }.At(0, 530),
            }.Hidden().Out(out ui.txtName),
            new Label(Text("txt_lv_x", 1), 28, Ink.Ice, 400, 40) { Outline = 3 }.At(0, 450).Hidden().Out(out ui.level),
        };
        foreach (var figure in ui.number)
            canvas.Add(figure);
        yield return canvas.Host;
    }

    protected override void OnBegin() => Run(Introduce());

    /// <summary>
    /// Waits 4 for the search, 2 for the rival, three times 1 for the count and 1 more at its end:
    /// 10 in all before the next scene loads.
    /// </summary>
    IEnumerator<Wait> Introduce()
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_SPIN);
        yield return 4;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_OPENFORM);
        loading.SetActive(false);
        foreach (var part in new[] { txtName, level, number[3] })
            part.SetActive(true);
        yield return 2;
        number[3].SetActive(false);
        for (var i = 0; i < 3; i++)
        {
            SoundManager.PlayClick();
            number[i].SetActive(true);
            yield return 1;
            number[i].SetActive(false);
        }
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILY_START);
        yield return 1;
        WaitScene.LoadScene(Next);
    }
}
