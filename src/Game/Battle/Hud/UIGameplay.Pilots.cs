/*
 * Shows the pilots of the player's crew and sets going what a full squad gives during a battle.
 * StartPilots first settles whether the mode takes a crew, then has ShowPilot fill the icons, and
 * last, where the mode has pickups, starts the gift of the squad that Squad names. Two of the
 * squads run an endless coroutine that drops something after each wait; Raptor gives a single
 * bonus at the start.
 */
namespace Torvane;

/// <summary>The pilots on the screen, and what a whole squad of them brings along.</summary>
public partial class UIGameplay
{
    /// <summary>The squad of pilots that is with the player, or 0.</summary>
    public int pilotSquadActive;

    public Image imgPilot, imgCoPilot1, imgCoPilot2;
    public SceneObject pilotExp;             // what they learned, on the result
    public float timeSquadDrone = 30, timeSquadMiracle = 60;

    /// <summary>The squad that is with the player in this battle.</summary>
    public static PilotSquad Squad => instance != null ? (PilotSquad)instance.pilotSquadActive : PilotSquad.None;

    void StartPilots()
    {
        var mode = GameManager.Instance.Mode;
        if (!mode.Brings(Belonging.Crew))
        {
            // Cleared before the check below, so that a mode without a crew shows no icons.
            ItemManager.isActivePilot = false;
            PilotManager.ResetPilotIndex();
        }
        if (ItemManager.isActivePilot)
        {
            ShowPilot(imgPilot, PilotManager.GetPilotUsing(), true);
            ShowPilot(imgCoPilot1, PilotManager.GetCoPilotUsing(1), ItemManager.isActiveCoPilot1);
            ShowPilot(imgCoPilot2, PilotManager.GetCoPilotUsing(2), ItemManager.isActiveCoPilot2);
        }
        if (!mode.HasPickups)
            return;
        if (Squad == PilotSquad.Miracle)
            Run(DropMiracles());
        else if (Squad == PilotSquad.Secret)
            Run(DropDrones());
        else if (Squad == PilotSquad.Raptor && mode.May(ShipTrick.Change))
            Drop("Bonus", Rand.Range(-2f, 2f)).Get<BonusController>().SetType(Rand.Range(1, 3), false, -1);
    }

    /// <summary>
    /// Pilots count from 1, so pilot 3 takes the picture at index 2. A number beyond the list
    /// yields null; the icon then keeps the picture it has, but is shown all the same.
    /// </summary>
    static void ShowPilot(Image icon, int pilot, bool isActive)
    {
        if (icon == null || pilot == 0 || !isActive)
            return;
        icon.Picture = UIRewardAll.sprPilot.ElementAtOrDefault(pilot - 1) ?? icon.Picture;
        icon.Host.SetActive(true);
    }

    IEnumerator<Wait> DropDrones()
    {
        while (true)
        {
            yield return timeSquadDrone;
            DropDrone();
        }
    }

    IEnumerator<Wait> DropMiracles()
    {
        while (true)
        {
            yield return timeSquadMiracle;
            // A roll of 50 drops a ship. Where the mode forbids the change, the guard fails and
            // the same roll goes on to the drone, which then has 40 to 89.
            switch (Rand.Range(0, 100))
            {
                case < 40: Drop1Power(); break;
                case < 65 when GameManager.Instance.Mode.May(ShipTrick.Change): DropShip(); break;
                case < 90: DropDrone(); break;
                default: Drop1Super(); break;
            }
        }
    }
}
