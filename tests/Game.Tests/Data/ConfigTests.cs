/*
 * Checks where tuning values come from: the shipped files, a downloaded record or the makers'
 * answer, and which of them wins. The constructor puts a fake web server in place that serves
 * whatever the test has put in served. Load then asks for the gameplay record and steps the game
 * so the reply can arrive. GameplayConfig.instance is static, so a test that wants a fresh read
 * clears it first.
 */
namespace Torvane.Tests;

public sealed class ConfigTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// Null means that the host is away and requests fail.
    /// </summary>
    string served;

    public ConfigTests()
    {
        ResourceHost.Address = "http://host/";
        // Only an address ending in gpcfg gets the record; others get an empty reply.
        Web.Server = request => served == null ? WebReply.Failed("away") : new(200, request.Url.EndsWith("gpcfg") ? served : "");
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_download_replaces_the_shipped_record_and_serves_while_the_host_is_away()
    {
        // Encoded as the host would send it. The unknown key must do no harm, and dic names only
        // LASdmg, so TmpFroDur has to keep its 2.5.
        served = Convert.ToBase64String(WKCryptoMessage.Encrypt("""{"bric":9,"dic":{"LASdmg":33},"hexPoTarSP":[1,2],"unknown":1}"""));
        Load();
        Assert.Equal((9, 33, 2.5f, 2), (GameplayConfig.instance.bric, GameplayConfig.Get(GameplayConfigId.LASdmg),
            GameplayConfig.Get(GameplayConfigId.TmpFroDur), GameplayConfig.instance.hexPoTarSP.Length));

        // Without this the 9 could be left over from memory; now it has to come from what the
        // first download saved.
        GameplayConfig.instance = null;
        served = null;
        Load();
        Assert.Equal(9, GameplayConfig.instance.bric);
    }

    [Fact]
    public void What_cannot_be_read_counts_as_not_there()
    {
        game.Expect("reading the downloaded GameplayConfig");
        served = "<html>Sign in to the hotel's network</html>";
        Load();
        // The shipped value is still in use, and the unreadable page has not been saved for later
        // starts.
        Assert.Equal(2, GameplayConfig.instance.bric);
        Assert.False(WKEncryptedData.HasKey("Config_GameplayConfig"));
    }

    [Fact]
    public void What_is_wrong_in_a_table_is_told_with_its_file_and_line()
    {
        var stranger = Assert.Throws<FormatException>(static () => ConfigJson.Shipped<ServiceSettings>("PvpConfig"));
        Assert.StartsWith("content/tuning/PvpConfig.json:2: ", stranger.Message);
        var row = TuningTable.Rows("Packs").ElementAt(1);
        Assert.StartsWith("content/tuning/Packs.tsv:3: ", Assert.Throws<FormatException>(() => row.Number(2)).Message);
        // The first column repeats in that same row, so it is no unique key.
        var twice = Assert.Throws<FormatException>(static () => TuningTable.ByKey("Packs", static row => row[0], static row => row));
        Assert.StartsWith("content/tuning/Packs.tsv:3: ", twice.Message);
    }

    [Fact]
    public void The_makers_value_wins_in_its_own_type()
    {
        Assert.Equal("ninnin", FBRemoteConfigManager.GetStringValue(RemoteConfigKey.show_ads_handler));
        Assert.Equal(0.1f, FBRemoteConfigManager.GetFloatValue(RemoteConfigKey.slow_motion_ratio));
        Assert.True(FBRemoteConfigManager.GetBoolValue(RemoteConfigKey.difficult_affect));
        ZELRemoteConfig.SaveData("""{"inter_capping":7,"slow_motion_ratio":1}""");
        Assert.Equal(7, FBRemoteConfigManager.GetIntValue(RemoteConfigKey.inter_capping));
        // The answer gives 1 as a whole number. Asked for as a float it yields 0, neither that 1
        // nor the shipped 0.1.
        Assert.Equal(0, FBRemoteConfigManager.GetFloatValue(RemoteConfigKey.slow_motion_ratio));
    }

    [Fact]
    public void The_makers_answer_a_short_profile_with_values_of_this_players_own()
    {
        // Takes the place of the constructor's server and answers any request with this profile.
        Web.Server = static _ => new(200, Wire.Write(new ReadAppsflyerUserInfoResponse { status = 0, remoteCfg = """{"inter_capping":9}""" }));
        ZELRemoteConfig.Ask();
        game.Step(2);
        Assert.Equal(9, FBRemoteConfigManager.GetIntValue(RemoteConfigKey.inter_capping));
    }

    [Fact]
    public void The_shipped_difficulty_bands_touch()
    {
        var bands = ConfigJson.Read<PackDataConfig>(FBRemoteConfigManager.GetStringValue(RemoteConfigKey.data_config_level_of_defficult)).PackData;
        // Each band starts one level after the last ends, 50 to 51 and 100 to 101, so no level
        // between 0 and 160 is without one.
        Assert.Equal([(0, 50), (51, 100), (101, 160)], bands.Select(band => (band.startLevel, band.endLevel)));
        Assert.All(bands, band => Assert.Equal(5, band.data.Length));
    }

    void Load()
    {
        GameplayConfig.LoadRemoteConfig("gpcfg");
        // Gives the request time to be answered before the test reads the record.
        game.Step(2);
    }
}
