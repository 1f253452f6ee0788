namespace Torvane;

// What the player sees of a level that he has just won, and of the one that this opens.
public partial class LevelItem
{
    const float Burst = 0.4f;

    static readonly Look light = new() { Additive = 1 }, shadow = new() { Flash = 0.72f, FlashColor = Color.Hex("#1C0A30") };

    /// <summary>The last of its stars drops into its place.</summary>
    public void DropStar(float delay) => stars?.DropLast(delay);

    /// <summary>Stays locked until then, and bursts open.</summary>
    public void BreakOpen(float delay)
    {
        ShowState(false);
        After(delay, Open);

        void Open()
        {
            ShowState(true);
            SoundManager.instance.PlaySoundUI("Level Up");
            padlock.Host.SetActive(true);
            padlock.Transform.ScaleTo(2.2f, Burst).With(Ease.OutCubic);
            padlock.FadeTo(0, Burst).Then(() => padlock.Host.SetActive(false));
            img.Transform.PunchScale(0.25f, 0.5f, 5);
            Flash("ui/glow", 2.4f);
            Flash("engine/ring", 2.8f);
            if (prize == null)
                return;
            prize.SetActive(true);
            Tweens.Stop(prize.Transform);
            prize.Transform.ScaleTo(1.9f, Burst).With(Ease.OutBack)
                .Then(() => prize.Transform.ScaleTo(0, 0.25f).With(Ease.InBack).Then(() => prize.SetActive(false)));
        }

        void Flash(string picture, float grown)
        {
            var flash = new Image(picture, img.Rect.Width, img.Rect.Height, Ink.Cyan) { Look = light };
            btnLevel.Add(flash);
            flash.Transform.ScaleTo(grown, Burst + 0.1f).With(Ease.OutCubic);
            flash.FadeTo(0, Burst + 0.1f).Then(flash.Host.DestroyNow);
        }
    }
}
