/*
 * Slides a boss's name across the screen, and writes the boss's number and difficulty into
 * GameManager, except in a tutorial. Show stores the choice, picks the text and starts SlideIn,
 * which schedules EndShow. EndShow fades sprite and label, then puts the label back at savePos,
 * the place that OnBegin read. Without a SpriteRenderer nothing slides, but Show still sets the
 * battle's values and the text.
 */
namespace Torvane;

/// <summary>The banner that names the boss who comes. It also tells the battle whom it fights.</summary>
public sealed class NameBossView : Singleton<NameBossView>
{
    const float SlideTime = 2, Stay = 4, FadeTime = 0.3f;
    const int StarfishFrom = 75, StarfishTo = 80, LastBoss = SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery;

    public Label nameBoss;
    public string[] listName = [];

    /// <summary>The newer bosses, by number from 1.</summary>
    public static readonly string[] listNameNews =
    [
        "Lightshorn", "Thornblight", "Morticia", "Portent", "Typhus", "Corpsebreath", "Archlich", "Abolusha", "Craven", "Tempest", "Embergaze",
        "Deathmire", "Kane", "Tarsus", "Ashencroft", "Gluttonous", "Damnerstake", "Limper", "Stormbringer", "Extraveous",
    ];

    public Vector2 savePos;
    public int typeBossNow, levelBossNow;
    public SpriteRenderer mSpriteRenderer;

    protected override void OnBegin()
    {
        mSpriteRenderer = Get<SpriteRenderer>();
        if (mSpriteRenderer == null)
            return;
        mSpriteRenderer.On = false;
        savePos = nameBoss.Transform.LocalPosition;
    }

    /// <param name="index">The boss of the campaign, from 1.</param>
    /// <param name="type">Its difficulty from 1, or 0 where it has none.</param>
    /// <param name="newBossIndex">The number of a newer boss, or -1.</param>
    public void Show(int index, int type, int newBossIndex)
    {
        if (!BattleMode.Current.NamesBosses)
            return;
        // The raw index is kept here, while the code below works with at least 1.
        typeBossNow = type;
        levelBossNow = index;
        index = Math.Max(1, index);
        if (!GameContext.Instance.isTutorial)
        {
            // The battle counts difficulty from 0, so type 2 becomes 1. A newer boss gets its own
            // number and difficulty 0.
            var battle = GameManager.Instance;
            (battle.bossCurrent, battle.bossDifficult) = newBossIndex == -1 ? (index, type - 1) : (newBossIndex, 0);
            if (nameBoss != null)
                nameBoss.Text = newBossIndex == -1 ? NameOf(index, type) : listNameNews[newBossIndex - 1];
            if (newBossIndex == -1 && index <= LastBoss && PowerController.Instance != null)
                PowerController.Instance.ShowBossCrawl(index);
        }
        SlideIn();
    }

    public void EndShow()
    {
        if (mSpriteRenderer == null)
            return;
        mSpriteRenderer.FadeTo(0, FadeTime);
        nameBoss.FadeTo(0, FadeTime).Then(() =>
        {
            mSpriteRenderer.On = false;
            nameBoss.Transform.LocalPosition = savePos;
        });
    }

    void SlideIn()
    {
        if (mSpriteRenderer == null)
            return;
        // An EndShow still pending from an earlier banner would cut this one short.
        Cancel(EndShow);
        SoundManager.instance.PlaySoundFx(GAMESTATE.SOUND_DANGER);
        Tweens.Stop(mSpriteRenderer);
        Tweens.Stop(nameBoss);
        mSpriteRenderer.On = true;
        mSpriteRenderer.Alpha = 0;
        mSpriteRenderer.FadeTo(1, FadeTime);
        // EndShow faded the label out, so its tint has to be made opaque again.
        nameBoss.Tint = nameBoss.Tint.Fade(1);
        nameBoss.Transform.LocalPosition = savePos;
        nameBoss.Transform.LocalMoveXTo(0, SlideTime).With(Ease.OutQuint);
        After(Stay, EndShow);
    }

    string NameOf(int index, int type)
    {
        // The order decides: a ship on trial wins over the index, then 75 to 80 give "Starfish",
        // and from 81 the label keeps its text. Below that, index 3 with type 2 asks for name 2,
        // counted from 0, and adds " - II".
        if (ItemManager.shipTryNow >= 1)
            return "Devastator";
        if (index >= StarfishFrom)
            return index <= StarfishTo ? "Starfish" : nameBoss.Text;
        var name = WaveDisplay.Instance != null && index <= LastBoss ? WaveDisplay.Instance.GetBossName(index - 1) : null;
        return Text(() => $"{(name == null ? "" : Text(name))} - {(type == 1 ? "I" : type == 2 ? "II" : "III")}");
    }
}
