/*
 * Lets the player page through the hero worlds and pick a level or the inferno. Show puts a world
 * on view: it sets the arrows and rebuilds the picture and the level tiles from the progress that
 * HeroWorld keeps. A click on a level or the inferno writes its choice into ItemManager.planetHero
 * and GameManager.levelScene, and only then opens UICustomHero, which reads both.
 */
namespace Torvane;

/// <summary>The heroes' tab of the campaign screen: a world, and its ten levels to choose from.</summary>
public sealed class UIChooseHero : Component
{
    const int Columns = 5;
    const float Size = 120, Gap = 12;

    static readonly Look shadow = new() { Tint = new(0.05f, 0.08f, 0.2f) };

    public Label txtName, txtCompleted;
    public IconButton next, back;
    public Sheet stage;
    public Label txtAbout;

    /// <summary>The way into the world's inferno, once all ten are won.</summary>
    public Tile inferno;
    public Grid levels;
    public MainButton btnPlay;

    /// <summary>The world on view, from 1.</summary>
    public int world;

    public void ClickNext() => Show(world + 1);

    public void ClickBack() => Show(world - 1);

    public void ClickLevel(int level)
    {
        // NextIn counts from this world's first level. With 13 levels won it is 14 in world 1, 4
        // in world 2 and -6 in world 3, so world 2 is open up to level 4 and world 3 not at all.
        // ClickPlay raises that -6 to level 1, which is still refused here.
        if (level > HeroWorld.NextIn(world))
        {
            ToastManager.Show(Text("msg_pass_previous"));
            return;
        }
        (ItemManager.planetHero, GameManager.levelScene) = (world, level);
        UICustomHero.Show();
    }

    public void ClickInferno()
    {
        (ItemManager.planetHero, GameManager.levelScene) = (world, world);
        UICustomHero.Show(isInferno: true);
    }

    /// <summary>The next level to win there; in a world that is won, its boss.</summary>
    public void ClickPlay() => ClickLevel(Math.Clamp(HeroWorld.NextIn(world), 1, HeroWorld.Levels));

    /// <summary>Where the last battle was, else where the player goes on.</summary>
    protected override void OnBegin() => Show(ItemManager.planetHero > 0 ? HeroWorld.Number : HeroWorld.Reached);

    [Template("Levels/Heroes")]
    static SceneObject Build()
    {
        var ui = new UIChooseHero();
        return new Sheet("Heroes")
        {
            ui,
            new Rays(860, Ink.Cyan).At(0, 210),
            new Label("", 46, width: 560, height: 60).At(0, 422).Out(out ui.txtName),
            new Label("", 26, Ink.Ice, 480, 36).At(0, 376).Out(out ui.txtCompleted),
            new Sheet("World").Sized(420, 320).At(0, 190).Out(out ui.stage),
            new IconButton("back", ui.ClickBack, 84).At(-300, 190).Out(out ui.back),
            new IconButton("next", ui.ClickNext, 84).At(300, 190).Out(out ui.next),
            new Grid(new(Size), Gap, Columns).At(0, -130).Out(out ui.levels),
            new Label(Text("txt_heroes_about"), 25, Ink.Ice, 640, 76, wrap: true).At(0, -318).Out(out ui.txtAbout),
            new Tile(648, 104, ui.ClickInferno)
            {
                new Icon("skull", 70, Ink.Danger).Pin(0, 0.5f).At(24, 0),
                new Label(Text("txt_inferno", "").Trim(), 34, width: 420, height: 44, align: Align.Left) { Outline = 3 }.Pin(0, 0.5f).At(116, 18),
                new Label(Text("txt_inferno_about"), 22, Ink.Ice, 460, 30, Align.Left).Pin(0, 0.5f).At(116, -22),
                new Icon("next", 34, Ink.Cyan).Pin(1, 0.5f).At(-20, 0),
            }.At(0, -328).Hidden().Out(out ui.inferno),
            new MainButton(Text("btn_play"), ui.ClickPlay, 440, 108).At(0, -446).Out(out ui.btnPlay),
        }.Host;
    }

    void Show(int number)
    {
        // The arrows pass world + 1 or world - 1 unchecked; this keeps HeroWorld.Of within its
        // array.
        world = Math.Clamp(number, 1, HeroWorld.Count);
        back.Host.SetActive(world > 1);
        next.Host.SetActive(world < HeroWorld.Count);
        var (data, isOpen) = (HeroWorld.Of(world), world <= HeroWorld.Reached);
        txtName.Text = Text(data.Name, "");
        // The clamp is needed for the worlds before and after the current one: with 13 levels won,
        // world 1 would count 13 and world 3 would count -7.
        txtCompleted.Text = Text("txt_stages_completed", Math.Clamp(HeroWorld.NextIn(world) - 1, 0, HeroWorld.Levels), HeroWorld.Levels);
        btnPlay.IsClosed = !isOpen;
        var isWon = HeroWorld.NextIn(world) > HeroWorld.Levels;
        // The inferno's tile and the explanation lie in nearly the same place, so just one of them
        // may be visible.
        inferno.Host.SetActive(isWon);
        txtAbout.Host.SetActive(!isWon);
        // The stage and the grid outlive each change of world; without clearing, the new picture
        // and tiles would join the old ones.
        Clear(stage);
        stage.Add(new Image(data.Globe.Picture(270)) { Look = isOpen ? null : shadow });
        if (!isOpen)
            stage.Add(new Icon("lock", 110, Ink.Ice));
        Clear(levels);
        for (var level = 1; level <= HeroWorld.Levels; level++)
            levels.Add(Tile(level));
        levels.Rebuild();
    }

    /// <summary>What is won has a star; the last level has a boss.</summary>
    Tile Tile(int level)
    {
        // Below 0 the level is won, at 0 it is the next one, above 0 it is locked. In a world that
        // is won no tile is chosen, as all ten are below 0.
        var ahead = level - HeroWorld.NextIn(world);
        // The click captures this method's parameter, so each tile keeps its own level although
        // the caller's loop counts on.
        var tile = new Tile(Size, Size, () => ClickLevel(level)) { Chosen = ahead == 0 };
        if (ahead > 0)
            tile.Add(new Icon("lock", 48, Ink.Faint).At(0, 12));
        else
            tile.Add(new Label($"{level}", 46) { Outline = 3 }.At(0, 14));
        // The boss's skull stands in every state and takes the place of the star. The next level
        // to win gets null here, unless it is the last, so Add has to accept null.
        tile.Add(level == HeroWorld.Levels ? new Icon("skull", 36, ahead > 0 ? Ink.Faint : null).At(0, -36) : ahead < 0 ? new Icon("star", 34).At(0, -36) : null);
        return tile;
    }

    static void Clear(Element element)
    {
        // DestroyNow has to take the child out at once: the loop looks at the first child again
        // and ends only when the count drops to 0.
        while (element.Transform.Count > 0)
            element.Transform[0].Host.DestroyNow();
    }
}
