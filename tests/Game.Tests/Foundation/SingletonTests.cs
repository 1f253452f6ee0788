/*
 * Compares the singleton base classes by how an instance comes about, how long it lives and what a
 * second one does. Each nested class derives from a different base. The tests load scenes or place
 * objects, then ask for Instance and look at which object holds it.
 */
namespace Torvane.Tests;

public class SingletonTests
{
    /// <summary>
    /// Notes its object's name on waking and checks that Instance is already set by then, so OnWake
    /// may rely on both.
    /// </summary>
    sealed class Manager : Singleton<Manager>
    {
        public string nameAtWake;

        protected override void OnWake()
        {
            nameAtWake = Host.Name;
            Assert.Same(this, Instance);
        }
    }

    sealed class Kept : TSingleton<Kept>;

    sealed class Simple : SimpleSingleton<Simple>;

    sealed class Plugin : ZELPlugins.Singleton<Plugin>;

    sealed class FromContent : WKSingleton<FromContent>;

    sealed class Popup : ZELPlugins.SingletonPopup<Popup>;

    [Scene("Test/Own")]
    static IEnumerable<SceneObject> Own() => [new("Own") { new Manager() }];

    [Template("WK/FromContent")]
    static SceneObject Template() => new("Template") { new FromContent() };

    [Fact]
    public void AManagerBelongsToItsScene()
    {
        using var game = new TestGame();
        // Asking whether one exists does not create it, whereas reading Instance below does. The
        // created object must have its name before it wakes, which nameAtWake proves.
        Assert.False(Manager.instanceExists);
        game.Load("Test/Own");
        Assert.Equal("Own", Manager.Instance.Host.Name);

        game.Load("Test/Empty");
        Assert.False(Manager.instanceExists);
        var made = Manager.Instance;
        Assert.Equal("(singleton)Tests.SingletonTests+Manager", made.nameAtWake);
        Assert.Same(made, Manager.Instance);

        // The manager made in the empty scene must not outlive it, or it would still be found here
        // in place of the scene's own.
        game.Load("Test/Own");
        Assert.Equal("Own", Manager.Instance.Host.Name);
    }

    [Fact]
    public void SomeManagersLiveOn()
    {
        using var game = new TestGame();
        var kept = Kept.Instance;
        game.Load("Test/Empty");
        Assert.Same(kept, Kept.Instance);
        Assert.Equal("[Kept]", kept.Host.Name);
    }

    [Fact]
    public void ASecondOneGoesOrCounts()
    {
        using var game = new TestGame();
        Assert.Null(Simple.Instance);
        new SceneObject("First") { new Simple(), new Plugin() }.Place();
        var plugin = Plugin.Instance;
        var second = new SceneObject("Second") { new Simple(), new Plugin() }.Place();
        // The two bases disagree about a second instance: Simple lets the newest one take over,
        // while Plugin keeps the first and removes the newcomer together with its whole object.
        // That removal shows only after a frame.
        Assert.Same(second, Simple.Instance.Host);
        game.Step();
        // The variable still holds a reference; the comparison is true because a destroyed object
        // counts as null.
        Assert.True(second == null);
        Assert.Same(plugin, Plugin.Instance);
    }

    [Fact]
    public void OneFromContentIsNeverTheScenes()
    {
        using var game = new TestGame();
        // An instance already in the scene is ignored, and one is made from the template with the
        // class's name in brackets.
        new SceneObject("Scene's") { new FromContent() }.Place();
        Assert.Equal("[FromContent]", FromContent.Instance.Host.Name);
    }

    [Fact]
    public void APopupWithoutContentIsMissing()
    {
        using var game = new TestGame().Expect("Missing popup: Tests.SingletonTests+Popup");
        Assert.Null(Popup.Instance);
        Assert.False(Popup.hasInstance);
    }

    [Fact]
    public void TheLevelManagerIsMadeOnlyWhereThatIsAllowed()
    {
        // Two lines are expected because both attempts write one, including the first, which
        // canInsLM refuses with null.
        using var game = new TestGame().Expect("INSTANTIATING LEVELMANAGER").Expect("INSTANTIATING LEVELMANAGER");
        UpdateProfileBehaviour.config.canInsLM = false;
        Assert.Null(LevelManager.Instance);
        UpdateProfileBehaviour.config.canInsLM = true;
        Assert.NotNull(LevelManager.Instance);
    }

    sealed class LevelManager : SingletonGame<LevelManager>;
}
