namespace Torvane;

/// <summary>How the skin presents itself, and the flash that lies over its parts meanwhile.</summary>
public partial class WKShipSkin
{
    const string FlashPrefix = "[Flash] ";

    public Look flashMat;
    public float flashMult;
    public bool useFlashImg;                    // the parts are images of the interface

    // The parts that flash, and over each of them the same picture in white.
    public List<SpriteRenderer> baseSRs = [], flashes = [];
    public List<Image> baseIMGs = [], flashesImg = [];
    public Tween twnFlash;

    List<ITinted> Overlays => [.. useFlashImg ? flashesImg.Where(static one => one != null) : flashes.Where(static one => one != null).Cast<ITinted>()];

    /// <summary>0 shows the skin, 1 a white shape.</summary>
    public float FlashMult
    {
        get => Overlays is [var first, ..] ? flashMult = first.Tint.A : flashMult;
        set
        {
            flashMult = value;
            foreach (var overlay in Overlays)
                overlay.SetAlpha(value);
        }
    }

    /// <param name="forced">A try from outside: whatever animator moves it plays its intro.</param>
    /// <param name="flashDur">Above 0 it turns white in so many seconds, below 0 it comes back from white; 0 only clears the flash.</param>
    /// <param name="onFlashEnd">Not called where there is no flash, nor for a merged skin in a battle.</param>
    public void PlayIntro(bool forced, float flashDur, Action onFlashEnd)
    {
        if (isMerged && isUI)
        {
            merge.Play(onFlashEnd);
            return;
        }
        if (forced)
        {
            Log.Info("Forced intro of " + Host.Name);
            InChildren<Animator>()?.Play("Intro_2", 0);
        }
        else
        {
            foreach (var one in anims)
                one.On = true;
            if (anim != null && anim.HasState("Intro_2"))
                anim.Play("Intro_2", 0);
        }
        Flash(flashDur, isMerged ? null : onFlashEnd);
    }

    /// <summary>The flash alone; see <see cref="PlayIntro"/>.</summary>
    public void Flash(float flashDur, Action onFlashEnd = null)
    {
        if (costumeExtension != null)
        {
            costumeExtension.Flash(flashDur, onFlashEnd);
            return;
        }
        if (Overlays.Count == 0)
            return;
        twnFlash.Stop();
        FlashMult = flashDur < 0 ? 1 : 0;
        if (flashDur == 0)
            return;
        twnFlash = Tweens.Drive(this, FlashMult, flashDur < 0 ? 0 : 1, Math.Abs(flashDur), v => FlashMult = v)
            .With(flashDur < 0 ? Ease.OutQuad : Ease.InQuad).Then(onFlashEnd);
    }

    /// <summary>Makes the overlays anew, from the parts.</summary>
    public void GenFlash()
    {
        if (flashMat == null)
            return;
        RemoveFlash();
        if (useFlashImg)
        {
            GetBaseIMGs();
            foreach (var part in baseIMGs)
                flashesImg.Add((Image)Overlay(part, WKUtils.CopyComponent(part, new SceneObject(FlashPrefix + part.Host.Name, part.Host.Layer))));
            return;
        }
        GetBaseSRs();
        foreach (var part in baseSRs)
        {
            var flash = new SpriteRenderer();
            flash.CopyFrom(part);
            new SceneObject(FlashPrefix + part.Host.Name, part.Host.Layer).Add(flash);
            flash.Order++;
            flash.Look = flashMat;
            flashes.Add((SpriteRenderer)Overlay(part, flash));
        }
    }

    public void RemoveFlash()
    {
        foreach (var overlay in useFlashImg ? flashesImg : flashes.Cast<Component>())
            if (overlay != null)
                overlay.Host.DestroyNow();
        if (useFlashImg)
            flashesImg = [];
        else
            flashes = [];
    }

    /// <summary>Costumes change the parts that flash.</summary>
    public void BaseSrToCostumeSr()
    {
        if (baseSRs.Count > 0)
            sprShip = baseSRs;
    }

    public void GetBaseIMGs() => baseIMGs = [.. Host.AllInChildren<Image>(inactive: true).Where(IsPart)];

    static Component Overlay(Component part, Component flash)
    {
        const float Larger = 1.02f;
        flash.Host.Transform.LocalScale = new(Larger);
        flash.Host.Place(part.Transform);
        ((ITinted)flash).SetAlpha(0);
        return flash;
    }

    /// <summary>Flames and overlays are no parts.</summary>
    static bool IsPart(Component drawn) => drawn.Host.ActiveSelf && drawn.Host.Name != "fire" && !drawn.Host.Name.StartsWith('[');
}
