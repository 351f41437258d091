namespace HarkinGameLib;

// What the payment service answers. Their contents come with the service itself.
public partial class ProductList;

public partial class Ticket;
