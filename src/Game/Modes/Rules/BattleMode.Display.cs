namespace Torvane;

/// <summary>What a kind of battle shows and plays while it runs.</summary>
abstract partial class BattleMode
{
    /// <summary>The display marks how strong the weapon is.</summary>
    public virtual bool ShowsPower => true;

    /// <summary>The head of the screen tells the wave in the place of the level.</summary>
    public virtual bool NamesWaves => false;

    /// <summary>What stands there where that is not the level's number.</summary>
    public virtual string Place => NamesWaves ? Text("txt_wave_x", $"{Math.Max(1, LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0):00}") : null;

    /// <summary>How hard it is, and the colour in which that is told; null where there is no choice.</summary>
    public virtual (string Name, Color? Tint)? Difficulty => null;

    /// <summary>The title at the battle's start, by <see cref="WaveDisplay.ShowLevelMode"/>; some battles have none.</summary>
    public virtual void Announce(WaveDisplay banners) { }

    /// <summary>Two lines; none leaves what stood there.</summary>
    public virtual (string Title, string Below)? TitleOf(int level, int difficulty) => null;

    /// <summary>What the banner of a wave says, from 0: its number, and where that is not "Wave" the word before it. Without a number there is none.</summary>
    public virtual (string Number, string Word) Count(int wave, int waves) => ($"{wave + 1}/{waves}", null);

    /// <summary>The name of a boss is shown when it comes.</summary>
    public virtual bool NamesBosses => true;

    // Its screen.

    /// <summary>Puts into the battle's screen what only this kind of battle shows while it runs.</summary>
    public virtual void Furnish(UIGameplay screen, GameManager battle) { }

    /// <summary>What a victory pays stands at the head of the screen, so that everybody knows what he flies for.</summary>
    protected void Promise(UIGameplay screen, IEnumerable<PackItem> prizes)
    {
        // Beside the enemies, where elsewhere the quest's things are counted: the first prize in a line of its own, so that a boss's health has its room.
        if (!HasQuestItems)
        {
            var lines = new Column(0) { Line(prizes.Take(1), 28), Line(prizes.Skip(1), 28) };
            lines.Align = Align.Left;
            screen.head.Add(lines.Pin(0, 1).At(24, -78));
        }
        else
            screen.head.Add(Line(prizes, 34).Pin(0.5f, 1).At(0, -114));

        static Row Line(IEnumerable<PackItem> prizes, float size)
        {
            var row = new Row(6);
            foreach (var (kind, amount, _) in prizes)
            {
                row.Add(new Image(RewardLook.Of(kind).Icon, size, size));
                if (amount > 1)
                    row.Add(new Label(Grouped(amount), size * 0.75f, Ink.Gold) { Outline = 2 });
            }
            return row;
        }
    }

    /// <summary>What is left of the time stands where other battles count it.</summary>
    public virtual bool HasClock => false;

    /// <summary>The display offers boosters.</summary>
    public virtual bool HasBoosters => false;

    /// <summary>Kills leave coins that fly to the ship. They are for the eye.</summary>
    public virtual bool HasCoins => false;

    /// <summary>They count what the battle earns.</summary>
    public virtual bool CountsGold => HasCoins;

    /// <summary>Elsewhere the head of the screen shows what the player owns.</summary>
    public virtual int GoldAtHand => GoldInapp.gold;

    /// <summary>What the battle pays if it ends in this wave, or is won.</summary>
    public virtual int GoldOf(GameManager battle, int wave, bool isWon) => isWon ? battle.GoldOfWin(GameManager.IsReplay) : battle.GoldOfLoss(wave);

    public virtual int BackButton => EventBackButton.Battle;

    /// <summary>The back key, where it means something else than in other battles.</summary>
    public virtual bool GoBack() => false;

    /// <summary>The player looks elsewhere.</summary>
    public virtual void LookAway(UIGameplay screen) => screen.ClickPause();

    // Its music.

    /// <summary>The one piece that is played, whatever happens.</summary>
    public virtual string Music => null;

    /// <summary>Who plays the music; nobody where it sounds as it is written.</summary>
    public virtual RegionBand Band => Region.band;

    /// <summary>It is about to be decided, and sounds like a boss.</summary>
    public virtual bool IsFinale => false;
}
