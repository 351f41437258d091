/*
 * Gives the game one static entry to the SDK and passes each call on to the PaymentImpl that
 * RunningGame owns, keeping no state here. The order of calls matters: initialize sets the
 * application id that authorize sends, and authorize brings the UUID. A product list has to arrive
 * before queryOrder can find a product by its id, and the order that comes back goes to submit.
 * Likewise the result of verifyMigrationUserAccount is what requestMigration needs.
 */
using Zephan;
using Failed = System.Action<int, string>;

namespace HarkinGameLib;

/// <summary>
/// The way to the maker's SDK: who the player is, and what they bought. What takes a success and a failure calls one of them, in a
/// later frame. <see cref="PaymentImpl"/> does the work.
/// </summary>
public static class Payment
{
    /// <summary>
    /// A constant is copied into assemblies that use it, so they have to be rebuilt when it
    /// changes.
    /// </summary>
    public const string HKL_LIBRARY_VERSION = "1.6.4";

    /// <summary>
    /// Looked up at each use rather than held in a static field, so this class never keeps an
    /// instance of its own. The type chosen here decides where requests go: PaymentImplAndroid
    /// sends them through GameLibDevice, while the base class fails them all.
    /// </summary>
    static PaymentImpl mPaymentImpl => RunningGame.Owns<PaymentImplAndroid>();

    /// <summary>
    /// Returns at once and asks the service nothing, so it has no success or failure to report.
    /// </summary>
    public static void initialize(string applicationId, string applicationSecret, Dictionary<string, string> config) =>
        mPaymentImpl.initialize(applicationId, applicationSecret, config);
    public static string getAppId() => mPaymentImpl.getAppId();
    /// <summary>
    /// Empty after resetAuthorization too, until the next authorize succeeds.
    /// </summary>
    public static string getUUID() => mPaymentImpl.getUUID();
    /// <summary>
    /// Reads the stored identity and doesn't ask the service. True after authorize or
    /// requestMigration succeeds; false again after a reset, a renewal or updateUserToken.
    /// </summary>
    public static bool isAuthorized() => mPaymentImpl.isAuthorized();
    /// <summary>
    /// True when the identity was stored on another machine; updateUserToken is the call that
    /// settles it.
    /// </summary>
    public static bool isDeviceChanged() => mPaymentImpl.isDeviceChanged();
    public static bool isDeviceCompromised() => mPaymentImpl.isDeviceCompromised();
    public static string sign(string data) => mPaymentImpl.sign(data);
    /// <summary>
    /// Takes effect at once and replaces the device id and key along with the account, so authorize
    /// has to follow.
    /// </summary>
    public static void resetAuthorization() => mPaymentImpl.resetAuthorization();
    /// <summary>
    /// Keeps the UUID and device id but clears the authorization, so authorize has to follow to
    /// make the new key known.
    /// </summary>
    public static void renewAuthorization() => mPaymentImpl.renewAuthorization();
    public static void authorize(string payload, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.authorize(payload, onSuccess, onFailure);
    public static void queryXuid(Action<Xuid> onSuccess, Failed onFailure) => mPaymentImpl.queryXuid(onSuccess, onFailure);
    /// <summary>
    /// retryCount counts the further attempts after the first: 3 allows four requests in all.
    /// </summary>
    public static void queryXUserIdWithRetry(Action<Xuid> onSuccess, Failed onFailure, int retryCount) =>
        mPaymentImpl.queryXUserIdWithRetry(onSuccess, onFailure, retryCount);
    public static void registerXuId(string xuid, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.registerXuId(xuid, onSuccess, onFailure);
    /// <summary>
    /// On success the player keeps the UUID, but the device is no longer authorized and needs
    /// authorize again.
    /// </summary>
    public static void updateUserToken(Action onSuccess, Failed onFailure) => mPaymentImpl.updateUserToken(onSuccess, onFailure);
    /// <summary>
    /// The success action gets the code itself; whether a password is set for it is noted on the
    /// device.
    /// </summary>
    public static void requestMigrationCode(int renew, Action<string> onSuccess, Failed onFailure) =>
        mPaymentImpl.requestMigrationCode(renew, onSuccess, onFailure);
    public static void registerMigrationPassword(string password, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.registerMigrationPassword(password, onSuccess, onFailure);
    public static void verifyMigrationCode(string code, string password, Action<MigrationCodeVerifyResult> onSuccess, Failed onFailure) =>
        mPaymentImpl.verifyMigrationCode(code, password, onSuccess, onFailure);
    /// <summary>
    /// Can be empty, so a caller mustn't count on a first name.
    /// </summary>
    public static string[] getGoogleAccountNames() => mPaymentImpl.getGoogleAccountNames();
    public static void registerMigrationUserAccount(string account, string password, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.registerMigrationUserAccount(account, password, onSuccess, onFailure);
    public static void verifyMigrationUserAccount(
        string account, string password, Action<MigrationVerifyResult> onSuccess, Failed onFailure) =>
        mPaymentImpl.verifyMigrationUserAccount(account, password, onSuccess, onFailure);
    /// <summary>
    /// Takes the result of verifyMigrationUserAccount, because the token that permits the move is
    /// in it.
    /// </summary>
    public static void requestMigration(MigrationVerifyResult result, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.requestMigration(result, onSuccess, onFailure);
    public static void registerAge(bool isMinor, string birthDay, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.registerAge(isMinor, birthDay, onSuccess, onFailure);
    public static void verifyAge(Action<AgeVerification> onSuccess, Failed onFailure) => mPaymentImpl.verifyAge(onSuccess, onFailure);
    /// <summary>
    /// Answers at once from the SDK's own error table, also for codes that the table doesn't know.
    /// </summary>
    public static PaymentError getError(int errorCode) => mPaymentImpl.getError(errorCode);
    public static void queryBalance(Action<Balance> onSuccess, Failed onFailure, int days = 0) =>
        mPaymentImpl.queryBalance(onSuccess, onFailure, days);
    public static void queryBalanceList(Action<BalanceList> onSuccess, Failed onFailure, int offset, int limit) =>
        mPaymentImpl.queryBalanceList(onSuccess, onFailure, offset, limit);
    public static void queryRefundBalance(Action<RefundBalance> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryRefundBalance(onSuccess, onFailure);
    public static void queryCountry(Action<string> onSuccess, Failed onFailure) => mPaymentImpl.queryCountry(onSuccess, onFailure);
    public static void queryTransactionHistory(Action<TransactionHistory> onSuccess, Failed onFailure, int offset, int limit) =>
        mPaymentImpl.queryTransactionHistory(onSuccess, onFailure, offset, limit);
    /// <summary>
    /// Its success also renews the products that queryOrder accepts by id.
    /// </summary>
    public static void queryProductList(Action<ProductList> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryProductList(onSuccess, onFailure);
    public static void queryPurchaseAlert(Product product, Action<PurchaseAlert> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryPurchaseAlert(product, onSuccess, onFailure);
    public static void queryPurchaseAlertSetting(Action<PurchaseAlertSetting> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryPurchaseAlertSetting(onSuccess, onFailure);
    public static void updatePurchaseAlertSetting(PurchaseAlertSetting setting, Action onSuccess, Failed onFailure) =>
        mPaymentImpl.updatePurchaseAlertSetting(setting, onSuccess, onFailure);
    public static void queryTicketStatus(Action<List<Ticket>> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryTicketStatus(onSuccess, onFailure);
    /// <summary>
    /// Fails with ERROR_CODE_INVALID_PRODUCT_ID if the last product list didn't have the id. The
    /// overload that takes a Product skips this check.
    /// </summary>
    public static void queryOrder(string productId, Action<Order> onSuccess, Failed onFailure, Action<Order> onSuccessNeedCaution) =>
        mPaymentImpl.queryOrder(productId, onSuccess, onFailure, onSuccessNeedCaution);
    public static void queryOrder(Product product, Action<Order> onSuccess, Failed onFailure, Action<Order> onSuccessNeedCaution) =>
        mPaymentImpl.queryOrder(product, onSuccess, onFailure, onSuccessNeedCaution);
    /// <summary>
    /// The order is kept on the device before it is sent, so one that gets no answer can be sent
    /// again by restoreOrder.
    /// </summary>
    public static void submit(Order order, Action onSuccess, Failed onFailure) => mPaymentImpl.submit(order, onSuccess, onFailure);
    /// <summary>
    /// Fails when no order is waiting, so here a failure can be the ordinary case.
    /// </summary>
    public static void queryUnfinishedOrder(Action<Order> onSuccess, Failed onFailure) =>
        mPaymentImpl.queryUnfinishedOrder(onSuccess, onFailure);
    /// <summary>
    /// Tells whether an order still waits, without sending it; restoreOrder does the sending.
    /// </summary>
    public static void confirmPurchaseTransaction(Action<bool> onSuccess, Failed onFailure) =>
        mPaymentImpl.confirmPurchaseTransaction(onSuccess, onFailure);
    public static void restoreOrder(Action onSuccess, Failed onFailure) => mPaymentImpl.restoreOrder(onSuccess, onFailure);
}
