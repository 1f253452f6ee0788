/*
 * Shows the blade that fits the chosen skin, costume and augment, and plays its swings in a loop.
 * Both picture and loop start by themselves only where the skin is a UI one.
 */
namespace Torvane;

/// <summary>A blade of ship 13 on a menu. It swings three times, and rests.</summary>
public sealed class UIBladeShip13 : Component
{
    public WKShipSkin skin;
    public SpriteRenderer imgBlade;
    public Picture[] listBlade = [], listBladeAug = []; // by skin
    public Animator anim;
    public float waitTime = 6, waitTime2 = 1;
    public int skinIndex, costume;
    public Picture[] costumes = [];             // by costume

    public void ChangeImage(int indexSkin)
    {
        skinIndex = indexSkin;
        if (costume < 1)
            imgBlade.Picture = listBlade[indexSkin];
        // An augmented picture wins over a costume too. If the list has none for this skin, the
        // picture stays as it was.
        if (skin.isAugmented && listBladeAug.ElementAtOrDefault(indexSkin) is { } bright)
            imgBlade.Picture = bright;
    }

    public void SetCostume(int costumeSelect)
    {
        costume = costumeSelect;
        imgBlade.Picture = costumes.ElementAtOrDefault(costumeSelect) ?? listBlade[skinIndex];
    }

    /// <summary>In a battle the ship has real ones.</summary>
    protected override void OnEnabled()
    {
        if (skin.isUI)
            ChangeImage(skin.skinIndex);
    }

    protected override void OnBegin()
    {
        if (skin.isUI)
            Run(Attack());
    }

    /// <summary>
    /// With waits of 6 and 1 it swings at 6, 7 and 8 seconds, and next at 14.
    /// </summary>
    IEnumerator<Wait> Attack()
    {
        while (true)
        {
            yield return waitTime;
            for (var swing = 0; swing < 3; swing++)
            {
                if (swing > 0)
                    yield return waitTime2;
                anim.Pull("Attack");
            }
        }
    }
}
