namespace Torvane;

/// <summary>The gallery's pages on what surrounds a battle.</summary>
static class BattlePages
{
    const float Stay = 5;
    const int LevelsEach = 4, Regions = 5;

    /// <summary>The skies of the first region, one chapter after the other, each reached by a jump.</summary>
    [GalleryPage("Battle/Space")]
    static SceneObject Space()
    {
        var label = new Label("", 26, Ink.Ice) { Outline = 3 }.At(0, -480);
        SceneObject sky = null;
        var region = 0;
        label.Every(0, Stay, () =>
        {
            sky?.Destroy();
            var first = region++ % Regions * LevelsEach + 1;
            GameManager.levelScene = first;
            sky = new SceneObject("Sky") { new QorBackground { mater = Region.Of(null) } }.Place(label.InParents<Canvas>().Transform.Parent);
            label.Text = $"LEVELS {first} TO {first + LevelsEach - 1}";
        });
        return new SceneObject("Page") { new Canvas("Names") { label }.Host };
    }

    /// <summary>What falls, what comes down between two waves, and what a victory pours out.</summary>
    [GalleryPage("Battle/Coins")]
    static SceneObject Coins()
    {
        var coins = new Spoils();
        coins.Every(0.5f, 0.4f, static () => Spoils.Drop(Rand.Looks.InDisc() * 3));
        coins.Every(2, 7, Spoils.Trail);
        coins.Every(5, 7, static () => Spoils.Pour(60));
        return new SceneObject("Page") { new StarBackground(), new SceneObject("Coins") { coins } };
    }

    /// <summary>What is written across the field.</summary>
    [GalleryPage("Battle/Banners")]
    static SceneObject Banners()
    {
        var banners = Content.Load("Battle/Banners").Build();
        var page = new SceneObject("Page") { new Field(), new StarBackground(), banners };
        var waves = banners.Get<WaveDisplay>();
        var wave = 0;
        waves.Every(0.5f, Stay, () =>
        {
            waves.ShowLevelMode(BattleMode.Of(GamePlayMode.Campaign), wave + 1, wave % 3);
            NameBossView.Instance.Show(wave % 50 + 1, wave % 3 + 1, -1);
        });
        waves.Every(2.8f, Stay, () =>
        {
            if (wave++ % 3 == 2)
                waves.ShowWaveBonusHeroMode();
            else
                waves.ShowWave(wave % 10, 10);
        });
        waves.Every(0.5f, Stay, waves.SoundAlarm);
        return page;
    }
}
