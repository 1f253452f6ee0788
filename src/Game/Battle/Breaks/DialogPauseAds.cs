namespace Torvane;

/// <summary>Waits, after a revive was paid for, until the player is ready: its button brings the ship back.</summary>
public class DialogPauseAds : SingletonPopup<DialogPauseAds>
{
    const float Invulnerable = 3;
    const int Nothing = -1, PowerUp = 10, SuperFire = 11;

    public Button btnResume;
    public bool isClickResume;

    /// <summary>The ship to go on in, counted from 0; -1 is the one that was lost.</summary>
    public int typeShip = Nothing;

    public void Show(int type)
    {
        typeShip = type;
        Time.Scale = 0;
        Open();
    }

    public void ClickResume()
    {
        ItemManager.isPause = false;
        var battle = GameManager.Instance;
        battle.Mode.Resume();
        battle.Relife(Invulnerable);
        GiveSpecial();
        if (typeShip != Nothing)
            battle.Run(GiveShip(typeShip)); // this popup is gone by then
        isClickResume = true;
        Scenes.Find<SpawnEnemyBomb>()?.StartAction();
        Hide();
    }

    /// <summary>What a special revive was bought for.</summary>
    void GiveSpecial()
    {
        if (UIGameplay.instance is { isSaveSpecial: true } screen)
        {
            if (UIGameplay.typeShipSpecial != Nothing)
                typeShip = UIGameplay.typeShipSpecial;
            else
                foreach (var drone in new[] { UIGameplay.typeDroneSpecial1, UIGameplay.typeDroneSpecial2 })
                    if (drone != Nothing && Player.Instance != null)
                        PoolUtils.Spawn<BonusMiniController>("BonusMini", Player.Instance.Transform.Position).SetType(drone);
            screen.ResetSaveSpecial();
        }
        UIGameplay.typeShipSpecial = UIGameplay.typeDroneSpecial1 = UIGameplay.typeDroneSpecial2 = Nothing;
    }

    protected override Element Build() => new PopupFrame(Text("title_ready"), 560, 420)
    {
        new Icon("shield", 96).At(0, 92),
        new Label(Text("txt_ready_resume"), 24, Ink.Ice, 460, 70, wrap: true).At(0, -2),
        new MainButton(Text("btn_go"), ClickResume, 400).Breathing(0.03f).At(0, -118).Out(out btnResume),
    };

    /// <summary>As if the ship had picked it up: the ship that it is already means more power.</summary>
    static IEnumerator<Wait> GiveShip(int type)
    {
        yield return Wait.Frame;
        var weapon = PlayerController.Instance;
        if (weapon == null)
            yield break;
        if (type == SuperFire)
            Player.Instance.SuperPower(true, 0, 0);
        else if (type == PowerUp || type == weapon.typeBull)
            weapon.LevelBullUp(1);
        else
        {
            weapon.UpdateLevelBull(type, false);
            Player.Instance.ChangePlayer(type);
            if (BattleMode.Current.SendsAttacks && PvPGameManager.localPlayerData is { } data)
            {
                data.TakeShip(type + 1);
                PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, data);
            }
        }
        if (PowerController.instanceExists)
            PowerController.Instance.UpdateText();
        SoundManager.instance.PlaySoundFx("smb_coin");
        if (Player.Instance.fxUpgradeBullet != null)
            Player.Instance.fxUpgradeBullet.SetActive(true);
    }
}
