/*
 * A homing pickup that chooses its picture once, when it wakes, and adds one to the weekly quest
 * when it is granted.
 */
namespace Torvane;

/// <summary>What the quest of the week asks the player to collect.</summary>
public class ItemQuestController : HomingPickup
{
    public SpriteRenderer sprQuest;
    public Picture[] listSprQuest = [];  // by week
    public Picture sprHalloween, sprItemMini;

    static bool IsDroneForce => ItemManager.CheckMiniEvent(MiniEvent.DRONE_FORCE);

    protected override void OnWake()
    {
        base.OnWake();
        // The drone event goes before the current event, and the week counts only without either.
        // Weeks start at 1, so week 0 shows the first picture and a week past the end the last.
        sprQuest.Picture = IsDroneForce ? sprItemMini
            : ItemManager.isCurrentEvent ? sprHalloween
            : listSprQuest[Math.Clamp(ItemManager.GetCurrentWeek(), 1, listSprQuest.Length) - 1];
    }

    protected override void Grant()
    {
        UIRewardAll.Vibrate(1);
        PlayTaken(1);
        AchivermentManager.collectQuestItem++;
        AchivermentManager.Instance.UpdateData();
        ItemManager.SetItemWeekyQuest(1);
        // During the drone event the item counts for the event as well as for the week.
        if (IsDroneForce)
            ItemManager.SetItemWeekyQuestEvent(1);
        if (UIQuestProgress.instance != null)
            UIQuestProgress.instance.UpdateText();
    }
}
