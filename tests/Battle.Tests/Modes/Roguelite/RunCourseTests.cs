/*
 * Flies four runs in one game and writes a line for each wave and each dealing of cards into a
 * list, which Kept.Check gets at the end. Fly leads a run: Begin starts it, then for each wave
 * Meet lets the ship meet what the table says and Clear fells the enemies and takes the cards,
 * until the run is over and End waits for the result. The runs build on each other, as talents and
 * opened chapters stay, so their order matters. Random draws are seeded again at fixed points,
 * which keeps the text the same from one run of the test to the next.
 */
using System.Text.RegularExpressions;
using Torvane.Tests;
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>
/// Whole runs, wave by wave, in which all enemies fall at once and none can touch the ship: what each wave brings, what hits the ship and what it finds, which
/// cards it is dealt and which it takes, what the screen shows of that, and the result. See <see cref="Kept"/>.
/// </summary>
public partial class RunCourseTests
{
    static readonly string[] unnoticed =
    [
        "FirstBattleCamera", "Music", "Sound", "TECH_UPGRADE_AVAILABLE", "WEEKLY_QUEST_PROGRESS1", "CurrentWeekyQuestNew", "coutChickenKill", "mileStoneWave",
    ];

    /// <summary>
    /// What a ship meets, by wave: "Health 2" is a find of the third kind, "falls" is as many hits as it can take, "nearly falls" as many until it is rescued.
    /// </summary>
    static readonly Dictionary<int, string> helped = new()
    {
        [1] = "card 0", [3] = "hit", [4] = "Health 0", [5] = "Atk 1", [6] = "Atk 0", [7] = "two hits in a second", [9] = "Health 2", [11] = "hit",
        [12] = "card 2", [13] = "Atk 2", [15] = "Health 2", [17] = "hit", [18] = "Health 1", [20] = "two hits in a second", [23] = "Health 2", [26] = "hit", [29] = "hit",
    };

    /// <summary>
    /// Waves that are not named bring no meeting. The run is over at wave 18, where the ship falls.
    /// </summary>
    static readonly Dictionary<int, string> shot = new() { [7] = "hit", [12] = "nearly falls", [14] = "Health 1", [18] = "falls" };

    /// <summary>What is taken where it is dealt, the first one first.</summary>
    static readonly string[] wanted = ["GoldCollector", "SpectrePlate", "RegenModule", "EnergyRecipe", "BattleFury", "ThrillOfTheHunt", "ShipCore", "TwinPiercer"];

    static RaduvizoZManager Run => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    static UIRaduvizoZGameplay Screen => UIRaduvizoZGameplay.instance;

    [Fact]
    public void Each_wave_brings_its_cards_and_nothing_of_a_run_comes_into_the_next()
    {
        using var game = new TestGame();
        DecodeData.Set(Torvane.GAMESTATE.LEVEL, 40);
        RaduvizoZManager.CheckingCurrentSeason();
        List<string> found = [];
        Fly("a new player", 0, helped);
        RaduvizoZTalent.Instance.UnlockAllTalent();
        Fly("all talents", 1, shot);
        Fly("all talents again", 1, new() { [3] = "leave" });
        // Chapters count from 0. Those between the first and the last are marked as flown to the
        // end, as Begin demands that Play accepts the last one: with five chapters, 1 to 3 are
        // marked and 4 is flown.
        for (var chapter = 1; chapter < CHAPTER_MAX - 1; chapter++)
            Run.SetHighestWave(WAVE_MAX, chapter);
        // The amount is the difference to 1: with 3 in hand it is -2.
        Run.SetXEnergy(1 - Run.XEnergy, TransactionSource.None, "");
        Fly("the last chapter", CHAPTER_MAX - 1, helped);
        Kept.Check("Runs", "course", found);

        void Fly(string name, int chapter, Dictionary<int, string> meets)
        {
            found.Add($"{name}: {Ledger.Of(() => Begin(chapter), unnoticed)}");
            // Points held at wave 0 mean cards before the first wave, and these must be taken
            // first.
            if (Ship.GetWaveSkillPoint(0) > 0)
                Clear(0);
            // Nothing but the end of the run ends this loop. The wave counted here must also be
            // reached by the run itself, or the assertion fails.
            for (var wave = 1; GameManager.isPlaying; wave++)
            {
                Assert.True(game.RunUntil(() => Run.currentWave == wave, 20));
                var met = meets.GetValueOrDefault(wave, "");
                // The meeting comes before the line is written, so life, signs and bonuses show
                // its effect. It may also end the run, and then there is nothing to clear.
                Meet(met);
                found.Add($"{wave}{(met == "" ? "" : $" {met}")}: {Run.WaveDataIds[wave - 1]} · {Life()} · {PageText.Of(Screen.waveText)} · {Signs()}{Lent()}");
                if (GameManager.isPlaying)
                    Clear(wave);
            }
            found.Add($"  {Ledger.Of(End, unnoticed)}");
            // The damage figures are cut out, as they hang on single shots: "Damage · 120 · 40% ·
            // " becomes "Damage · ".
            found.Add($"  {Shares().Replace(PageText.Of(Scenes.Find<UIRaduvizoZEndgame>().Get<Sheet>()), "")}");
            game.PressBack();
            Assert.True(game.RunUntil(static () => Scenes.Current == "RaduvizoZHome", 5));
        }

        void Begin(int chapter)
        {
            // The number left by the run before must not pass for a wave of this one.
            Run.currentWave = 0;
            // Both runs of chapter 1 start from the same seed, 2.
            Rand.Seed(chapter + 1);
            Assert.True(Run.Play(chapter));
            Assert.True(game.RunUntil(static () => Scenes.Current == "RaduvizoZ" && GameManager.isPlaying));
            game.Run(1);
            Player.Instance.SetHtc(false);
        }

        void End()
        {
            Assert.True(game.RunUntil(static () =>
            {
                // Set again at each check until the result is up, so the time it shows does not
                // depend on how long the run took.
                Screen.Time = 600;
                return Scenes.Find<UIRaduvizoZEndgame>() is { ui.Active: true };
            }));
            game.Run(1);
        }

        /// <summary>All that it brings falls as it comes, and the cards of its box are taken.</summary>
        void Clear(int wave)
        {
            var boxes = "";
            Assert.True(game.RunUntil(() =>
            {
                Rand.Seed(wave + 1); // one shot more or less changes no card
                // The loop goes over a copy, since enemies may leave the list as they fall. Lucky
                // ones are spared.
                foreach (var enemy in GameManager.aliveEnemies.ToArray())
                    if (enemy.hp > 0 && enemy.Get<RaduvizoZEnemyLucky>() == null)
                        enemy.TakeDame(1_000_000_000);
                if (LevelManager.Instance.raduvizoZSkillBox is { Host.Active: true } box)
                {
                    // The picture is noted before the box is hit, as the box may be gone
                    // afterwards.
                    boxes = Path.GetFileName(box.Host.InChildren<SpriteRenderer>().Picture.Path);
                    box.TakeDamage(1, null);
                }
                // Either cards are shown, or the run is over, or the next wave has come without
                // any.
                return Screen.IsShowingCards || !GameManager.isPlaying || Run.currentWave != wave;
            }, 200));
            // Several dealings may follow one another. The box is named with the first one only.
            for (var hasAskedAnew = false; Screen.IsShowingCards; boxes = "")
            {
                game.Run(1.5);
                var dealt = string.Join(", ", Screen.Cards.Where(static card => card.Host.Active).Select(static card => $"{card.Skill.Arm} {card.Skill.SkillLevel + 1}"));
                // Other cards are asked for once at most in each call, and only at wave 0 and
                // every fourth wave, if the button is there. The next pass then takes a card.
                var isNew = wave % 4 == 0 && !hasAskedAnew && Screen.RerollButton.Host.Active;
                hasAskedAnew |= isNew;
                // The order of wanted decides, not that of the cards: of ShipCore and RegenModule,
                // RegenModule is taken. If none is wanted, it is the first card.
                var card = wanted.Select(static arm => Screen.Cards.Find(card => card.Host.Active && card.Skill.Arm == arm)).FirstOrDefault(static card => card != null)
                    ?? Screen.Cards[0];
                found.Add($"    {boxes} {dealt}{(Screen.RerollButton.Host.Active ? $" · {PageText.Of(Screen.RerollButton)}" : "")} > {(isNew ? "others" : card.Skill.Arm)}");
                game.Press(isNew ? Screen.RerollButton : card);
                // The seed is the number of lines so far, so a line added to or dropped from the
                // list can change the cards dealt after it.
                Rand.Seed(found.Count);
                game.Run(0.6);
            }
            if (Screen.UISkillItems.Any(static line => line.group.Alpha > 0.5f))
                found.Add($"    {string.Join(", ", Screen.UISkillItems.Where(static line => line.group.Alpha > 0.5f).Select(static line => PageText.Of(line)))}");
        }

        void Meet(string what)
        {
            // The first words choose the case, and the order counts: "nearly falls" also has two
            // words and would reach the last case, where "falls" is no number. An empty text
            // matches none.
            switch (what.Split(' '))
            {
                case ["hit"]:
                    Hit();
                    break;
                case ["two", ..]:
                    Player.Instance.TakeHit(null, 0, "test");
                    game.Run(1);
                    Hit();
                    break;
                case ["nearly", ..]:
                    Fall(static () => !Ship.IsHaveTalentSkill(TALENT_SKILL.BERSERKER));
                    break;
                case ["falls"]:
                    Fall(static () => !GameManager.isPlaying);
                    break;
                case ["leave"]:
                    Run.SetGameState(RaduvizoZ.CONSTANTS.GAMESTATE.PAUSE);
                    game.Settle();
                    found.Add($"  {PageText.Now()}");
                    game.Press(UIPause.Instance.btnMenu);
                    game.Settle();
                    game.Press(DialogConfirm.Instance.YesButton);
                    Assert.True(game.RunUntil(static () => !GameManager.isPlaying, 5));
                    break;
                case [var find, var tier]:
                    // "card 0" spawns RaduvizoZSkill of tier 0, "Atk 1" RaduvizoZAtk of tier 1. It
                    // is taken once its host is no longer active.
                    var gift = PoolUtils.Spawn<ItemRaduvizoZLucky>("RaduvizoZ" + find.Replace("card", "Skill"), Player.Instance.Transform.Position);
                    (gift.itemTier, gift.isMoveToPlayer) = (int.Parse(tier, System.Globalization.CultureInfo.InvariantCulture), true);
                    Assert.True(game.RunUntil(() => !gift.Host.Active, 5));
                    break;
            }
        }

        void Hit()
        {
            Player.Instance.TakeHit(null, 0, "test");
            game.Run(2);
        }

        // Whether it has happened is asked before each blow, so a ship that was just rescued is
        // not struck again.
        void Fall(Func<bool> hasFallen) => Assert.True(game.RunUntil(() =>
        {
            if (!hasFallen())
                Player.Instance.Die(killSource: "test");
            return hasFallen();
        }, 5));
    }

    /// <summary>
    /// The text of the bar, then a sign for each one shown: ◆ for a shield, ♡ for a translucent
    /// one, ♥ for a full one.
    /// </summary>
    static string Life() => Screen.uiHpBar.txtHP.Text + " " + string.Concat(Screen.uiHpBar.imgIndexHP.Where(static sign => sign.Host.ActiveSelf)
        .Select(static sign => sign.Picture.Path.EndsWith("shield", StringComparison.Ordinal) ? '◆' : sign.Tint.A < 1 ? '♡' : '♥'));

    /// <summary>
    /// Each sign ends in a separator, so that Lent can follow directly. The second image below a
    /// sign, hidden ones included, names it, so each needs two.
    /// </summary>
    static string Signs()
    {
        var all = Screen.Anim.indicatorContain.Transform;
        return string.Concat(Enumerable.Range(0, all.Count).Select(place => all[place].Host).Where(static sign => sign.ActiveSelf).Select(static sign =>
            $"{Path.GetFileName(sign.AllInChildren<Image>(inactive: true)[1].Picture.Path)} {PageText.Of(sign.Get<Image>())}".TrimEnd() + " · "));
    }

    static string Lent() => string.Join(", ", new (string Name, float Share)[]
    {
        ("damage", Ship.BonusDamage), ("cooldown", Ship.BonusCoolDown), ("speed", Ship.BonusSpeed), ("effects", Ship.BonusEffectTime),
        ("gold", Ship.BonusGold), ("range", Ship.BonusRange), ("evading", Ship.BonusEvade),
    }.Where(static one => one.Share != 0).Select(static one => $"{one.Name} {one.Share:0.#}"));

    /// <summary>What each skill has dealt hangs on each shot.</summary>
    [GeneratedRegex("(?<=Damage · )([0-9]+%? · )+")]
    private static partial Regex Shares();
}
