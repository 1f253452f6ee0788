/*
 * Carries the battle screen's revive state and the ways out of a battle. A result travels as a
 * number: ShowSaveMe passes 0 to ShowInappPopup, which hands it to CheckShowPopupAfterSale, and
 * that has GameManager show the matching dialog. The Click methods leave the battle by loading
 * another scene.
 */
namespace Torvane;

public partial class UIGameplay
{
    /// <summary>
    /// Static, so it outlives the screen of one battle: who subscribes has to unsubscribe. It is a
    /// plain field, so use += here, since = would drop the other subscribers.
    /// </summary>
    public static Action OnPlayerRelife;

    public IGUIBarrier barrier;
    public int countRelife, countRelifeItem;
    public bool isShowSaveMe, isClickSaveVideo, isActiveTimeSave, isSaveSpecial;

    [StandIn] public bool canAddBarrier => true;
    [StandIn] public void StartFightingBoss() { }
    [StandIn] public void EndFightingBoss() { }
    [StandIn] public void AddHexEXP(int exp) { }
    [StandIn] public void CheckZarozedPower() { }
    [StandIn] public void ForceGoldenShip() { }
    [StandIn] public void ShowPVPGoldenShip(bool isShow) { }
    [StandIn] public bool IsGoldenShip() => false;
    [StandIn] public void RearrangeForBarrier(bool forced) { }
    [StandIn] public void AddBarrierOnPowerPickup(int amount) { }
    [StandIn] public void PlayMusicBackground() { }
    [StandIn] public void CheckWaveTutPVP() { }
    [StandIn] public void ActiveBulletCircle(bool active) { }
    [StandIn] public void UpdateBulletCircle() { }
    [StandIn] public void UpdateTotalEventCoin(int coins) { }
    [StandIn] public void RefreshTrySkill() { }
    [StandIn] public void DropDrone() { }
    [StandIn] public void DropPower() { }
    [StandIn] public void DropSuper() { }

    [StandIn] public void ShowSaveMe() => ShowInappPopup(0);
    [StandIn] public void HideSaveMe() { }
    [StandIn] public void ResetSaveSpecial() { }

    [StandIn] public void ClearCacheItem() { }
    [StandIn] public void ClickHome() => Scenes.Load("Home");
    /// <summary>
    /// The scene is found by this string, so its spelling has to match the scene's name.
    /// </summary>
    [StandIn] public void ClickNextLevel() => Scenes.Load("ChoseLevel");
    [StandIn] public void ClickReplayLose() => Scenes.Load("Level");
    [StandIn] public static void LoadPvPHome(PvPGameConfig config) { }

    /// <summary>The way to a result: 0 lost, 1 won, 2 the end of an endless run.</summary>
    [StandIn] public void ShowInappPopup(int result) => CheckShowPopupAfterSale(result);

    [StandIn]
    public void CheckShowPopupAfterSale(int result)
    {
        // A number other than 0, 1 or 2 matches no case: nothing is shown and no error is raised.
        switch (result)
        {
            case 0: GameManager.Instance.ShowLose(); break;
            case 1: GameManager.Instance.ShowWin(); break;
            case 2: GameManager.Instance.ShowEndLess(); break;
        }
    }
}
